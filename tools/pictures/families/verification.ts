/*
 * Draws the pictures that show people how to photograph their identity documents. Small builders
 * each stand for one way of taking the photo, such as `whole`, `cutOff`, `blurred` or `glare`, and
 * accept any document drawing as a string. They pass through `right` or `wrong`, which pick the
 * colour and badge, and end in `sample`, which frames the result. Separate builders cover the tips
 * with a phone, the requirement cards and the outcome scenes, and `verification` combines them all
 * with documents when the module loads.
 */
import { holder, identityCard, ktp, licence, licenceIndonesia, passport } from '../documents';
import { ink } from '../palette';
import { type PersonLook, person, skins } from '../person';
import { at, box, circle, faded, inside, line, oval, picture, roundedBox, shape, turned } from '../svg';
import {
  blob,
  ground,
  magnifier,
  paper,
  phone,
  plant,
  rightBadge,
  shield,
  sparkle,
  text,
  wrongBadge,
} from '../things';

/** Samples stand in pairs beside each other: the same document well and badly taken. */
const frame = roundedBox(0, 0, 160, 120, 12);

/**
 * The backdrop and content are cut to the rounded 160 by 120 frame, but the badge is added outside
 * that cut. It can therefore overhang the lower right corner, for which the canvas leaves 8 extra
 * units each way.
 */
const sample = (backdrop: string, badge: string, ...content: string[]) =>
  picture(168, 128, inside(frame, box(0, 0, 160, 120, backdrop), ...content), at(151, 111, badge));

/**
 * Backdrop and badge are set together here, so a good sample cannot end up with the sign of a bad
 * one.
 */
const right = (...content: string[]) => sample('#D3F1EF', rightBadge(), ...content);
const wrong = (...content: string[]) => sample('#FFE1E5', wrongBadge(), ...content);

const whole = (document: string, scale = 0.82) => right(at(80, 60, document, scale));
/**
 * The document is enlarged and centred only 32 units from the right edge, so it runs past the
 * frame, which cuts it.
 */
const cutOff = (document: string) => wrong(at(128, 84, turned(-14, document), 1.15));
/**
 * No filter is used: two copies at 0.4, set 8 and 7 units apart, give the impression of a shaken
 * photo.
 */
const blurred = (document: string) =>
  wrong(faded(0.4, at(76, 56, document, 0.82)), faded(0.4, at(84, 63, document, 0.82)));
/**
 * The white bands and the spot must follow the document, as they have to lie over it. Passports
 * pass 0.76 in place of the default scale of 0.82.
 */
const glare = (document: string, scale = 0.82) =>
  wrong(
    at(80, 60, document, scale),
    shape('M40 0H84L46 120H2ZM96 0H108L70 120H58Z', ink.white, 0.55),
    circle(66, 46, 30, ink.white, { opacity: 0.85 }),
  );

/**
 * The outline is worked out from one point, so the hand can go anywhere. At (118, 84) its top edge
 * is at y 80 and its base runs from x 107 to 130 at y 118. It takes the whole look but reads only
 * the skin, which keeps it matched to the person.
 */
const hand = (x: number, y: number, { skin }: PersonLook) =>
  shape(
    `M${x - 11} ${y + 34}Q${x - 13} ${y} ${x - 6} ${y - 4}H${x + 9}Q${x + 15} ${y + 6} ${x + 12} ${y + 34}Z`,
    skins[skin],
  );

/** Someone who holds a document beside the face. */
const selfieWith = (document: string, size: number) =>
  at(62, 52, person(holder), 0.86) +
  hand(118, 84, holder) +
  at(118, 66, document, size) +
  oval(106, 88, 8, 5, skins[holder.skin]);

/**
 * Unlike `selfieWith`, this puts the document almost straight over the head, at x 84 against 76,
 * so it covers the face. The hand goes before the document and the small oval after it, which
 * makes the document look gripped between palm and thumb.
 */
const hidden = (document: string, size: number) =>
  at(76, 30, person(holder), 1.1) +
  hand(84, 82, holder) +
  at(84, 48, turned(8, document), size) +
  oval(92, 80, 8, 5, skins[holder.skin]);

/**
 * Draws four corner brackets in one path, with arms 16 long. Width and height should stay above
 * 32, or the arms of neighbouring corners meet; the narrowest use here is 66, which leaves a gap
 * of 34.
 */
const corners = (x: number, y: number, width: number, height: number, colour: string) =>
  line(
    `M${x} ${y + 16}V${y}H${x + 16}M${x + width - 16} ${y}H${x + width}V${y + 16}` +
      `M${x + width} ${y + height - 16}V${y + height}H${x + width - 16}M${x + 16} ${y + height}H${x}V${y + height - 16}`,
    colour,
    4,
  );

/** A phone lies over a document and takes a picture of it. */
const taking = (document: string, scale: number) =>
  picture(
    280,
    180,
    blob(140, 92, 268, 170),
    at(140, 90, turned(90, phone('')), 1),
    at(140, 90, document, scale),
    corners(72, 55, 136, 70, ink.purple),
    circle(217, 90, 5, ink.lilac),
    at(36, 50, sparkle(), 1.3),
    at(250, 140, sparkle(ink.purple), 1),
  );

/**
 * The person and document are cut to the screen, while the brackets and the round button are added
 * after the cut. The brackets end at y 50 and the button spans 55 to 69, so they do not touch and
 * both fit above the screen's lower edge at 74.
 */
const takingSelfie = (document: string, size: number) =>
  picture(
    280,
    180,
    blob(140, 92, 268, 170),
    at(
      140,
      90,
      phone(
        inside(
          roundedBox(-40, -74, 80, 148, 5),
          box(-40, -74, 80, 148, '#CFE8F5'),
          at(-6, -14, person(holder), 0.74),
          at(13, 35, document, size),
        ) +
          corners(-33, -60, 66, 110, ink.white) +
          circle(0, 62, 7, ink.white),
      ),
    ),
    at(50, 60, sparkle(), 1.4),
    at(232, 120, sparkle(ink.purple), 1.2),
    at(234, 50, rightBadge()),
  );

const requirement = (...content: string[]) => picture(200, 140, blob(100, 72, 190, 130), ...content);

/**
 * The card is joined on after the cut, so the rounded frame does not trim it. The photo covers x
 * 42 to 158 and y 16 to 120, and the brackets stand 6 units outside it on every side.
 */
const smallSelfie = requirement(
  at(
    100,
    68,
    inside(
      roundedBox(-58, -52, 116, 104, 14),
      box(-58, -52, 116, 104, ink.lilac),
      at(-14, -6, person(holder), 0.78),
    ) + at(26, 26, identityCard, 0.36),
  ),
  corners(36, 10, 128, 116, ink.purple),
);

/**
 * Adds a ground shadow that `requirement` does without, on a larger canvas.
 */
const result = (...content: string[]) =>
  picture(240, 200, blob(120, 100, 230, 180), ground(120, 176, 170), ...content);

/**
 * The header of `docsSample` repeats the page's corner radius of 8 at the top and ends square at y
 * 52, so the two outlines coincide. In `icMykad` the passport comes first and the identity card
 * lies over it. Wrong samples differ by document: passport and licence get glare, while the
 * identity card is cut off.
 */
export const verification: Record<string, string> = {
  docsSample: picture(
    200,
    240,
    box(10, 8, 180, 224, '#FDFBFF', { radius: 8 }),
    shape('M10 52V16Q10 8 18 8H182Q190 8 190 16V52Z', ink.purple),
    at(34, 30, shield(ink.white, line('M-12 2L-3 11L14 -9', ink.purple, 8)), 0.32),
    text(58, 20, [92, 64], ink.white, 5),
    text(28, 68, [60], ink.night, 6),
    text(28, 86, [144, 132, 144, 98]),
    box(28, 128, 144, 40, ink.pale, { radius: 6 }),
    text(38, 138, [46, 46], ink.lilac, 5),
    text(104, 138, [58, 40], ink.deep, 5),
    text(28, 182, [144, 110]),
    line('M112 216Q118 200 124 212T138 208T152 212L166 206', ink.deep, 2.5),
  ),
  selfieRight: right(selfieWith(identityCard, 0.42)),
  selfieWrong: wrong(hidden(identityCard, 0.62)),
  passportRight: whole(passport, 0.76),
  passportWrong: glare(passport, 0.76),
  passportSelfieRight: right(selfieWith(passport, 0.4)),
  passportSelfieWrong: wrong(hidden(passport, 0.56)),
  mykadRight: whole(identityCard),
  mykadWrong: cutOff(identityCard),
  govtIdIndoRight: whole(ktp),
  govtIdIndoWrong: blurred(ktp),
  licenceRight: whole(licence),
  licenceWrong: glare(licence),
  licenceRightIndo: whole(licenceIndonesia),
  licenceWrongIndo: cutOff(licenceIndonesia),
  selfie: smallSelfie,
  diversLicense: requirement(at(100, 72, turned(-5, licence), 0.86)),
  icMykad: requirement(at(120, 62, turned(10, passport), 0.6), at(82, 78, turned(-6, identityCard), 0.74)),
  selfieTips: takingSelfie(identityCard, 0.34),
  passportSelfieTips: takingSelfie(passport, 0.3),
  passportTips: taking(passport, 0.5),
  mykadTips: taking(identityCard, 0.66),
  licenseTips: taking(licence, 0.66),
  verifyDocs: result(
    at(
      108,
      98,
      turned(-6, paper(100, 124, text(-36, -46, [44], ink.purple, 6) + text(-36, 22, [72, 60, 72]))),
    ),
    at(108, 92, turned(-6, identityCard), 0.5),
    at(164, 128, magnifier(), 0.95),
    at(40, 172, plant(), 0.9),
  ),
  verificationSucess: result(
    at(104, 100, turned(-8, identityCard), 0.94),
    at(172, 118, shield(ink.teal), 0.98),
    at(40, 44, sparkle(), 1.6),
    at(196, 44, sparkle(ink.amber), 1.3),
    at(62, 158, sparkle(ink.purple), 1),
  ),
  verificationReject: result(
    at(108, 98, turned(-8, faded(0.75, identityCard)), 0.94),
    at(174, 132, wrongBadge(), 1.9),
  ),
};
