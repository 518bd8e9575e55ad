/*
 * Draws the tiles of the home menu, each a 96 x 96 picture on its own backdrop. `tile` clips
 * everything to a rounded square, so content may run over the edge.
 */
import { car } from '../car';
import { ink } from '../palette';
import { person } from '../person';
import { at, box, inside, line, picture, roundedBox, shape, turned } from '../svg';
import { clock, key, shield, steeringWheel, ticket } from '../things';

/** Shown only 48 wide: one thing each, as large as it fits. */
const tile = (backdrop: string, ...content: string[]) =>
  picture(96, 96, inside(roundedBox(0, 0, 96, 96, 26), box(0, 0, 96, 96, backdrop), ...content));

/**
 * Fixes body and view, so that the cars on the tiles differ only in paint, place and scale.
 */
const front = (colour: string) => car({ body: 'hatchback', colour, view: 'front' });

/**
 * The steering wheel is centred at y 92 of 96, so only its upper half shows, in front of the
 * driver. The host's car is painted after the house and its roof line, so it stands before them.
 */
export const homeTiles: Record<string, string> = {
  guestHomeMenu: tile(
    ink.mist,
    at(42, 80, front(ink.purple), 0.56),
    at(76, 28, turned(18, key(ink.night)), 0.8),
  ),
  hostHomeMenu: tile(
    ink.mint,
    shape('M8 44L48 14L88 44V96H8Z', ink.white),
    line('M6 46L48 14L90 46', ink.teal, 8),
    at(48, 88, front(ink.amber), 0.56),
  ),
  homeMenuPromos: tile('#FFF1D9', at(48, 50, turned(-14, ticket()), 0.94)),
  wheelMateHomeMenu: tile(
    ink.mist,
    at(48, 44, person({ skin: 'tan', hair: 'cap', hairColour: ink.deep, shirt: '#A9C7EE' }), 0.78),
    at(48, 92, steeringWheel(ink.tyre), 0.9),
  ),
  insuranceHomeMenu: tile(
    ink.mint,
    at(48, 48, shield(ink.teal, ''), 0.96),
    at(48, 68, front(ink.yellow), 0.46),
  ),
  comingSoonHomeMenu: tile(ink.line, at(48, 48, clock(ink.grey), 0.98)),
};
