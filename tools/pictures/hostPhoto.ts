import { type CarBody, car } from './car';
import { type Place, places } from './cars/places';
import { type PersonLook, person } from './person';
import { at, box, fade, group, picture } from './svg';

/** A host by the own car. The name is written over the chest, so that stays dark. */
export const hostPhoto = (
  look: PersonLook & { shirt: string },
  place: Place,
  body: CarBody,
  colour: string,
) =>
  picture(
    260,
    160,
    group('scale(.73)', places[place]),
    at(178, 146, car({ body, colour, view: 'frontRight' }), 0.66),
    box(60, 139, 104, 21, look.shirt),
    at(112, 46, person(look), 0.86),
    fade(260, 160),
  );
