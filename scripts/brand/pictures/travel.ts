/*
 * Composes the pictures for roaming, clouds, flight and space. roamingTile() builds a whole tile
 * from a state and two colours and serves four entries, while the rocket is a list of parts that
 * Spaceship places as one. cloudsBg and Stars fade to full transparency at the foot, so the
 * screen's own colour takes over there.
 */
import {azure, butter, coral, darker, gold, ink, mist, navy, night, ocean, sheer} from './kit/colors';
import {sky, slate, steel, sun, teal, white} from './kit/colors';
import {cloud, sparkles, stars} from './kit/scenery';
import {at, bothSides, box, disc, downward, faded, ground, line, oval, picture, shape, slanting} from './kit/shapes';
import {logo, words} from './kit/signs';
import {aeroplane, globe} from './kit/things';

/** Shown with no other label. A phone sees only the middle 340 of its width. */
function roamingTile(state: 'ON' | 'OFF', fill: string, print: string) {
  // The middle 340 of 600 runs from 130 to 470, so the words centred at 225 and the globe at 385
  // are inside it. The pill is filled with the print colour, so the state on it needs a
  // contrasting one: on ink it is sun for ON and white for OFF, on the lighter prints of the dark
  // tiles it is ink.
  const isOn = state === 'ON';
  return picture(
    600,
    190,
    ground(fill),
    at(385, 105, isOn ? globe() : globe('#7F8A8F', steel), 1.1),
    at(388, 62, aeroplane(isOn ? coral : '#7F8A8F'), 0.9, -6),
    cloud(430, 140, 48),
    words('ROAMING', 225, 84, 28, print),
    box(183, 97, 84, 38, print, 19),
    words(state, 225, 124.5, 24, print === ink ? (isOn ? sun : white) : ink),
  );
}

// Drawn upright, 200 from the nose to the end of the flame.
const rocket = [
  shape('M-16 52C-20 78-6 96 0 116C6 96 20 78 16 52Z', downward(sun, coral)),
  shape('M-8 52C-10 68-3 78 0 88C3 78 10 68 8 52Z', butter),
  bothSides(shape('M24 4C44 16 52 40 48 66L20 44Z', gold)),
  box(-18, 42, 36, 13, slate, 4),
  shape('M0-90C34-58 36 0 23 46H-23C-36 0-34-58 0-90Z', white),
  shape('M0-90C34-58 36 0 23 46H10C22 0 20-54 0-90Z', '#DDE2E5'),
  shape('M0-90C11-80 18-67 23-54Q0-48-23-54C-18-67-11-80 0-90Z', sun),
  disc(0, -22, 16, slate),
  disc(0, -22, 11.5, slanting(sky, azure)),
  at(0, 18, logo(22)),
];

/**
 * Spaceship's trail and rocket must move together. Scaled by 1.1 and turned by 62 degrees, the
 * flame's tip, 116 below the rocket's origin, lands near (297, 176), and the flame lies over the
 * trail's right end at 322 to 332. In planeWing the three ovals come before the wing so that it
 * overlaps them. planeToggle, 110 × 64 = 7,040, falls below the area of 10,000 under which
 * render() stores a picture lossless.
 */
export const travel = {
  roamingOn: roamingTile('ON', downward(butter, sun, gold), ink),
  roamingOnDark: roamingTile('ON', downward(night, ocean), sun),
  roamingOff: roamingTile('OFF', downward(white, '#BCC5C9'), ink),
  roamingOffDark: roamingTile('OFF', downward('#2B3135', '#4D5256'), mist),
  // Thin enough for the headings of either theme to lie over it.
  cloudsBg: picture(
    400,
    860,
    ground(downward(sheer(azure, 0.5), sheer(azure, 0.16), sheer(azure, 0))),
    faded(0.5, [cloud(30, 150, 150), cloud(376, 96, 120), cloud(396, 300, 130)]),
    faded(0.25, [cloud(210, 190, 70), cloud(0, 380, 120)]),
  ),
  cloudsRomaingBg: picture(
    400,
    200,
    faded(0.45, [cloud(50, 130, 230), cloud(340, 110, 250), box(0, 140, 400, 60, white)]),
    faded(0.8, [cloud(10, 190, 200), cloud(190, 184, 240), cloud(380, 186, 210)]),
  ),
  cloudsToggleBg: picture(
    350,
    160,
    ground(downward('#5DB7E2', sky)),
    faded(0.55, [cloud(60, 36, 70), cloud(300, 30, 56), cloud(120, 150, 120), cloud(270, 146, 130)]),
    cloud(30, 162, 120),
    cloud(190, 170, 130),
    cloud(330, 166, 110),
  ),
  planeToggle: picture(110, 64, at(55, 29, aeroplane())),
  planeWing: picture(
    400,
    240,
    [0, 1, 2].map(index => at(200 + index * 62, 132 + index * 26, oval(0, 0, 20, 4.5, darker(gold)), 1, -22)),
    shape('M400 84L118 84L96 96L400 218Z', slanting(butter, sun, gold)),
    shape('M400 84H118L112 88L400 100Z', mist),
    shape('M118 84L74 22H58L96 96Z', navy),
    at(87, 58, logo(15, sun)),
    line('M150 106L400 184M210 125L200 137M276 146L260 161M344 167L324 187', sheer(ink, 0.2), 1.5),
  ),
  Spaceship: picture(
    760,
    240,
    shape('M322 152C250 190 130 214 0 220V240C140 240 270 212 332 170Z', slanting(sheer(sky, 0), sheer(white, 0.6))),
    at(250, 70, [disc(0, 0, 20, teal), at(0, 0, line('M-19-6C-52 4-20 14 0 12S52 4 19-6', ocean, 3), 1, -18)]),
    disc(520, 186, 11, coral),
    at(410, 116, rocket, 1.1, 62),
    sparkles(gold, [336, 44], [540, 110], [456, 204]),
  ),
  Stars: picture(400, 860, ground(downward(navy, sheer(night, 0.8), sheer(night, 0))), stars(110, 400, 640)),
};
