/*
 * Draws the food icons and collects them in one object keyed by icon name. Simple entries pass a
 * ready-made Lucide or Tabler outline to outline; the others combine path strings, circles,
 * ellipses and rectangles. Dishes are stacked from shared parts that agree on heights: a vessel
 * with a fixed rim, a filling whose feet stand on that rim, and steam or cutlery in the band
 * above. Because of that agreement, moving a rim or a filling means checking every dish that uses
 * it. Parts needed at another size or place go through placed first.
 */
import { dot } from '@zelto/icons/paints'
import { outline, placed } from '../drawing'
import * as lucide from '../outlines/lucide'
import * as tabler from '../outlines/tabler'

/** Its rim lies at 12.5. */
const bowl = 'M3 12.5h18a9 9 0 0 1-5 8H8a9 9 0 0 1-5-8z'
/** Its rim lies at 16.5. */
const plate = 'M2.5 16.5h19c-1 2.5-3 4-5.5 4H8c-2.5 0-4.5-1.5-5.5-4z'

// These float above a bowl, down to 6.75.
const steam = (...columns: number[]) => columns.map(x => `M${x} 2.75q-1 1 0 2t0 2`).join('')
/**
 * Lies on its side with the prongs to the left. The outer prongs at y 2.75 and 6.75 are joined by
 * a half circle of radius 2, and the middle line at 4.75 runs on to x 21.25 as the handle. It
 * fills the same band as the steam, 2.75 to 6.75, so a dish has room for one or the other above
 * its filling.
 */
const fork = 'M2.75 2.75H6a2 2 0 0 1 0 4H2.75M2.75 4.75h18.5'
/**
 * The first stick uses a relative l and ends at 21.25 2.75, while the second uses an absolute L
 * and ends at 21.25 5.5. Moving the pair therefore means changing one point of the first stick but
 * both points of the second. The lowest point, 6.75 at the left end, stays clear of the spaghetti,
 * which tops out at 8.25.
 */
const chopsticks = 'M2.75 4.25l18.5-1.5M2.75 6.75L21.25 5.5'

/**
 * A half ellipse 14 wide and 4.25 high stands on the bowl's rim at 12.5, so its top is at 8.25.
 * The two strands also start on the rim: one ends exactly at that top, 12 8.25, and the other at
 * 15.75 9, close to the outline. If the height of the mound changes, the ends of the strands must
 * follow or they will stick out or stop short.
 */
const spaghetti = 'M5 12.5a7 4.25 0 0 1 14 0M8.5 12.5q0-4.25 3.5-4.25M12 12.5q0-3.5 3.75-3.5'
/**
 * Callers choose centres that keep the rings apart and off the rim. At cy 9 a ring ends at 10.75,
 * above the rim at 12.5, and centres 5 apart leave 1.5 between rings 3.5 wide. The bowl with a
 * spoon lowers the row to 9.5, so the rings begin at 7.75 and clear the spoon, which ends at 6.25.
 */
const cerealRing = (cx: number, cy: number) => ({ cx, cy, r: 1.75 })
/**
 * Body and tail together reach from 3 to 21 across and from 9 to 15 down, which puts the middle at
 * 12 12. The two body curves meet the tail at 16 12. Keep that middle when reshaping it, because
 * the can and the seasoning icon each position this same path through placed.
 */
const fish = 'M3 12c3.5-4 9-4 13 0l5-3v6l-5-3c-4 4-9.5 4-13 0z'
/**
 * Symmetric about x 12, but not centred vertically: it spans 4.75 to 10.5. The S and s commands
 * take their first control point by mirroring the previous one, which keeps the two lobes smooth
 * at 9.5 10.5 and 14.5 10.5, so editing the curve before either of them also changes the curve
 * after it.
 */
const bean = 'M12 9.5c-1 0-1.25 1-2.5 1S7 9.5 7 8.25a5 3.5 0 0 1 10 0c0 1.25-1.25 2.25-2.5 2.25s-1.5-1-2.5-1z'
/**
 * Three paths: the root, the middle leaf and the pair of side leaves. The root has no z but ends
 * where it began, at 12 21.5, and the middle leaf grows from the root's top at 12 9.5. It is an
 * array, so both users spread it, one into outline and one into placed; each path then arrives as
 * an argument of its own.
 */
const beet = [
  'M12 21.5c0-1.25-.75-1.75-2-2.25-2.5-1-4-2.5-4-5 0-2.75 2.25-4.75 6-4.75s6 2 6 4.75c0 2.5-1.5 4-4 5-1.25.5-2 1-2 2.25',
  'M12 9.5C9.75 7.5 9.75 4.5 12 2.75c2.25 1.75 2.25 4.75 0 6.75z',
  'M10 9.75C6.5 9.5 4.5 7.25 4.75 4c2.25.25 4 1.25 5 3M14 9.75c3.5-.25 5.5-2.5 5.25-5.75-2.25.25-4 1.25-5 3',
]

/**
 * Tilted foods are drawn level inside a group whose transform turns them about 12 12, so the hot
 * dog's coordinates describe it before the turn of -45. Repeated t commands make waves, each
 * mirroring the bend before it: the icing on 'cake-cherry' has six steps of 2.83, 16.98 in all, to
 * span a cake 17 wide. Steam gives one path for all its columns; steam(8, 12, 16) rises across a
 * dish, while the bean and mushroom soups use 4.5 and 19.5 to leave the middle free.
 */
export const food = {
  'animal-products-cheese': outline(tabler.cheese),
  'animal-products-drumsticks': outline(tabler.meat),
  'animal-products-egg': outline(tabler.egg),
  'animal-products-fried-egg': outline(lucide.eggFried),
  'animal-products-fried-egg-pan': outline(
    { cx: 10.5, cy: 10.5, r: 8 },
    'M15 17.25l3.5 3.5a1.6 1.6 0 0 0 2.25-2.25L17.25 15',
    { cx: 9.5, cy: 10, r: 1.5 },
    'M5.75 9.5c0-2.5 2-4 4-4 1.5 0 2 1.25 3 1.75s2.75 1 2.75 3.25-1.25 2.25-2.25 3.25-2 2-4 1.5-3.5-3.25-3.5-5.75z',
  ),
  'asian-food-noodles-bowl': outline(bowl, spaghetti, chopsticks),
  'asian-food-pork-bun': outline(
    'M3 16.5C3 11 7 7 12 5.5c5 1.5 9 5.5 9 11a3 3 0 0 1-3 3H6a3 3 0 0 1-3-3z',
    'M12 5.5q-.5 5-4.5 7.5M12 5.5v7M12 5.5q.5 5 4.5 7.5',
  ),
  'asian-food-rice': outline(bowl, 'M5 12.5a7 7 0 0 1 14 0', 'M9 10l1-.75M12.5 8l1 .5M14.5 11l1-.5'),
  'asian-food-soup': outline(tabler.soup),
  'barbecue-steak': outline(lucide.beef),
  'barbecue-steak-shrimp': outline(
    'M3.25 11C1.5 7 3.5 2.75 8 2.75s6.75 2.5 5.5 5.25-3.25 2-4.75 3.75-4.25 2.25-5.5-.75z',
    'M5.75 6.5h4.75M8 6.5v3',
    'M17.25 8c0-2.5 1-4.25 4-5.25V8A13.25 13.25 0 0 1 8 21.25v-4A9.25 9.25 0 0 0 17.25 8z',
    'M8 19.25l-5-2.5v5z',
    'M16.75 11.25l3.75 1.25M14.5 14.5l3 3M11.25 16.75l1.25 3.75',
  ),
  'bread-baguette': outline(tabler.baguette),
  'bread-loaf': outline(
    'M5.5 19.5a1 1 0 0 1-1-1V12A3.25 3.25 0 0 1 6 5.5h3A3.25 3.25 0 0 1 10.5 12v6.5a1 1 0 0 1-1 1z',
    'M9 5.5h9.5a3.25 3.25 0 0 1 1.5 6v7a1 1 0 0 1-1 1H9.5',
  ),
  'bread-slice': outline(tabler.bread),
  'bread-wheat': outline(tabler.bread, placed(12, 13, 0.5, tabler.wheat)),
  'breakfast-cereal': outline(lucide.wheat),
  'breakfast-cereal-bowl': outline(
    bowl,
    cerealRing(7, 9),
    cerealRing(12, 9),
    cerealRing(17, 9),
    cerealRing(9.5, 4.75),
    cerealRing(14.5, 4.75),
  ),
  'breakfast-cereal-bowl-spoon': outline(
    bowl,
    cerealRing(7, 9.5),
    cerealRing(12, 9.5),
    cerealRing(17, 9.5),
    { cx: 5.5, cy: 4.5, rx: 2.75, ry: 1.75 },
    'M8.25 4.5h13',
  ),
  'breakfast-croissant': outline(lucide.croissant),
  'breakfast-english': outline(
    placed(8.5, 8.5, 0.58, lucide.eggFried),
    'M8.5 18.5c2-2 2.5 0 4.5-2s0-2.5 2-4.5 2.5 0 4.5-2l2 3c-2 2-2.5 0-4.5 2s0 2.5-2 4.5-2.5 0-4.5 2z',
  ),
  'cake-cherry': outline(
    { x: 3.5, y: 10.5, width: 17, height: 10, rx: 2 },
    'M3.5 14q1.4 2.5 2.83 0t2.83 0 2.83 0 2.83 0 2.83 0 2.83 0',
    { cx: 12, cy: 8, r: 2.5 },
    'M12 5.5q0-2 2-2.75',
  ),
  'cake-cream': outline(lucide.cakeSlice),
  'cake-flour': outline(
    'M6 3h12v3.5l1 3V19a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V9.5l1-3z',
    'M6 6.5h12',
    placed(12, 14, 0.5, tabler.wheat),
  ),
  'cake-sugar-cane': outline(
    'M6 21V5.5l4-1.75V21zM6 10h4M6 15.5h4',
    'M10 10c0-3 2-5.5 6-6.25 0 3.5-2 6-6 6.25z',
    'M17 12.5l4 2.25v4L17 21l-4-2.25v-4zM13 14.75L17 17l4-2.25M17 17v4',
  ),
  candy: outline(tabler.candy),
  'chocolate-bar': outline(lucide.chocolateBar),
  cookie: outline(tabler.cookie),
  cupcake: outline(lucide.cupcake),
  donut: outline(lucide.donut),
  'fast-food-burger': outline(tabler.burger),
  'fast-food-double-burger': outline(lucide.hamburger),
  'fast-food-french-fries': outline(
    'M4.75 10.5q2.5 3 7.25 3t7.25-3L18 19.25A2 2 0 0 1 16 21H8a2 2 0 0 1-2-1.75z',
    'M6.75 11.5V6H9.5v7M9.5 6V3h2.5v10.5M12 5h2.75v8M14.75 7h2.5v4.5',
  ),
  'fast-food-hot-dog': outline({
    transform: 'rotate(-45 12 12)',
    shapes: [
      { x: 1.5, y: 9.5, width: 21, height: 5, rx: 2.5 },
      'M4 9.5A3.5 3.5 0 0 1 7.5 6h9A3.5 3.5 0 0 1 20 9.5M4 14.5A3.5 3.5 0 0 0 7.5 18h9a3.5 3.5 0 0 0 3.5-3.5',
      'M6 12q1.5-1.5 3 0t3 0 3 0 3 0',
    ],
  }),
  'fast-food-hot-dog-sausage': outline(tabler.sausage),
  'fast-food-pizza': outline(
    'M12 3a9 9 0 1 0 9 9h-9z',
    'M15 2.75V9h6.25A7 7 0 0 0 15 2.75z',
    { cx: 8, cy: 10, r: 1.25 },
    { cx: 10, cy: 16, r: 1.25 },
    { cx: 15.5, cy: 15.5, r: 1.25 },
  ),
  'fast-food-pizza-slice': outline(tabler.pizza),
  'fast-food-pretzel': outline(
    'M12 6.75C10.75 4.5 9.25 3.5 7.25 3.5c-2.75 0-4.75 2.25-4.75 5.25C2.5 15 6.5 20 12 20s9.5-5 9.5-11.25c0-3-2-5.25-4.75-5.25-2 0-3.5 1-4.75 3.25z',
    'M7.25 6.5c1.5 0 2.25 1.75 3 4.25L6.75 14.5C5 11.5 4.75 6.5 7.25 6.5zM16.75 6.5c-1.5 0-2.25 1.75-3 4.25l3.5 3.75c1.75-3 2-8-.5-8z',
    'M12 12.75l-3 3.5q3 1.5 6 0z',
  ),
  'fast-food-tacos': outline(
    'M2.75 19a8 8 0 0 1 16 0z',
    'M5 11.25a2.25 2.25 0 0 1 3.25-3 2.5 2.5 0 0 1 4.5-.75 2.5 2.5 0 0 1 4.25 1.75 2.5 2.5 0 0 1 2.5 3.75 2.5 2.5 0 0 1 1 4.25',
    dot(7.5, 16),
    dot(11, 14),
    dot(14, 16.25),
  ),
  'fruit-apple': outline(tabler.apple),
  'fruit-banana': outline(tabler.banana),
  'fruit-cherry': outline(tabler.cherry),
  'fruit-grapes': outline(tabler.grape),
  'fruit-kiwi': outline({
    transform: 'rotate(-35 12 12)',
    shapes: [
      { cx: 12, cy: 12, rx: 9.5, ry: 7.75 },
      { cx: 12, cy: 12, rx: 3.5, ry: 1.75 },
      'M12 8V7M12 16v1M6.75 12h-1M17.25 12h1M8.75 8.75L8.25 8M15.25 8.75l.5-.75M8.75 15.25l-.5.75M15.25 15.25l.5.75',
    ],
  }),
  'fruit-lemon': outline(tabler.lemon2),
  'fruit-orange': outline(
    { cx: 12, cy: 13.5, r: 7.5 },
    'M12 6c0-2 1.5-3.25 4.25-3.25C16.25 4.75 14.5 6 12 6z',
    dot(8.5, 11.5),
    dot(11, 15),
    dot(14, 11),
    dot(15.75, 15),
    dot(12.5, 18.5),
  ),
  'fruit-pear': outline(
    'M12 6c2 0 3.25 1.5 3.25 3.5 0 2.25 3.25 3.5 3.25 6.75S16 21.25 12 21.25s-6.5-1.75-6.5-5S8.75 11.75 8.75 9.5C8.75 7.5 10 6 12 6z',
    'M12 6q0-2 1-3.25',
  ),
  'fruit-strawberry-1': outline(
    'M8 6.25C5.5 6.25 4 8 4 10.5c0 4 3.75 8.75 8 10.75 4.25-2 8-6.75 8-10.75 0-2.5-1.5-4.25-4-4.25',
    'M7.5 6.25l1.25 4.25L12 8.5l3.25 2 1.25-4.25q-4.5-2-9 0zM12 5.25V2.75',
    dot(7, 13),
    dot(12, 12.5),
    dot(17, 13),
    dot(9.5, 16.25),
    dot(14.5, 16.25),
  ),
  'fruit-watermelon': outline(
    'M2.75 7.25h18.5a9.25 9.25 0 0 1-18.5 0z',
    'M5.75 7.25a6.25 6.25 0 0 0 12.5 0',
    dot(9.5, 9.25),
    dot(14.5, 9.25),
    dot(12, 11),
  ),
  'meal-can': outline(
    { cx: 12, cy: 5.5, rx: 8.5, ry: 2.75 },
    'M3.5 5.5v13c0 1.5 3.75 2.75 8.5 2.75s8.5-1.25 8.5-2.75v-13',
    placed(12, 14.25, 0.65, fish),
  ),
  'pasta-bowl': outline(bowl, spaghetti, fork),
  'pasta-bowl-warm': outline(bowl, spaghetti, steam(8, 12, 16)),
  'pasta-fork': outline(
    'M8.5 3v5M12 3v5M15.5 3v5M12 17v4.25',
    'M7.5 8h9a2 2 0 0 1 0 3h-9a2 2 0 0 1 0-3zM7 11a2 2 0 0 0 0 3h10a2 2 0 0 0 0-3M8 14c0 2 2 3 4 3s4-1 4-3',
    'M8 14.5q-3 1.5-1.5 4t-1.5 2.75',
  ),
  'pasta-noodles': outline(chopsticks, ...[6, 10, 14, 18].map(x => `M${x} 6.5q-2 2.5 0 5t0 5 0 4.5`)),
  'pasta-plate-warm': outline(
    plate,
    'M4.5 14.25q1.25-1.5 2.5 0t2.5 0 2.5 0 2.5 0 2.5 0 2.5 0M7 12q1.25 1.5 2.5 0t2.5 0 2.5 0 2.5 0M9.5 9.75q1.25-1.5 2.5 0t2.5 0',
    steam(8, 12, 16),
  ),
  pie: outline(
    'M3 12.5h18v1a2.25 2.25 0 0 1-4.5 0 2.25 2.25 0 0 1-4.5 0 2.25 2.25 0 0 1-4.5 0 2.25 2.25 0 0 1-4.5 0z',
    'M5 17.5l1 3h12l1-3',
    'M5 12.5a7 4 0 0 1 14 0',
    steam(8, 12, 16),
  ),
  'seafood-crab': outline(
    { cx: 12, cy: 14.5, rx: 5.5, ry: 4 },
    'M10 10.75V8.5M14 10.75V8.5',
    'M7.25 12Q5 11 5 8.5M16.75 12Q19 11 19 8.5',
    'M4 3.5a2.75 2.75 0 1 0 3.5 1L5.25 6zM20 3.5a2.75 2.75 0 1 1-3.5 1L18.75 6z',
    'M6.5 15H3M7 17l-3 2M17.5 15H21M17 17l3 2',
  ),
  'seafood-fish': outline(tabler.fish),
  'seafood-salmon': outline(lucide.fish),
  'seafood-shrimp': outline(lucide.shrimp),
  'seafood-squid': outline(
    'M9 13.5V8.75H6.75C7.5 6 9.5 4 12 2.75 14.5 4 16.5 6 17.25 8.75H15v4.75a3 3 0 0 1-6 0z',
    dot(10.75, 12),
    dot(13.25, 12),
    'M9 14.5q0 3.5-4 3.5M10.5 16.25q0 3.5-2.25 4.75M13.5 16.25q0 3.5 2.25 4.75M15 14.5q0 3.5 4 3.5',
  ),
  'seafood-sushi': outline(
    'M2.75 15.25c.75-3.75 4.25-6 9.25-6s8.5 2.25 9.25 6z',
    'M4.75 15.25v2.25a3 3 0 0 0 3 3h8.5a3 3 0 0 0 3-3v-2.25',
    'M8.5 9.75l-2 5.5M12.5 9.25l-2 6M16.5 10l-2 5.25',
    chopsticks,
  ),
  'seasoning-chilli': outline(tabler.pepper),
  'seasoning-food': outline(
    {
      transform: 'rotate(-40 8 7)',
      shapes: ['M5.75 3.5h4.5l1 5.5H4.75zM4.75 9v1.5a1.5 1.5 0 0 0 1.5 1.5h3.5a1.5 1.5 0 0 0 1.5-1.5V9'],
    },
    dot(13, 12.5),
    dot(15.5, 10.5),
    dot(16, 13.5),
    placed(12, 18.25, 1, fish),
    dot(6.75, 18),
  ),
  'seasoning-pepper-ground': outline(
    { cx: 12, cy: 3.75, r: 1.25 },
    'M8.75 8.25a3.25 3.25 0 0 1 6.5 0L14 10.75l1.75 7.5h-7.5l1.75-7.5z',
    'M10 10.75h4',
    dot(9, 21.25),
    dot(12, 21.25),
    dot(15, 21.25),
  ),
  'seasoning-salt': outline(tabler.salt),
  'vegetables-bean-soup': outline(
    bowl,
    placed(8.5, 11.25, 0.6, bean),
    placed(15.5, 11.25, 0.6, bean),
    steam(4.5, 19.5),
  ),
  'vegetables-beet': outline(...beet),
  'vegetables-beet-1': outline(
    placed(8.5, 11.25, 0.78, ...beet),
    { cx: 17.5, cy: 17.25, r: 4 },
    { cx: 17.5, cy: 17.25, r: 1.5 },
  ),
  'vegetables-broccoli': outline(lucide.broccoli),
  'vegetables-carrot': outline(tabler.carrot),
  'vegetables-corn': outline(
    'M8 12V7.5a4 4.75 0 0 1 8 0V12',
    'M12 21.25c-5 0-7.75-4-7.75-10.5 4 .5 7.75 4.5 7.75 10.5zM12 21.25c5 0 7.75-4 7.75-10.5-4 .5-7.75 4.5-7.75 10.5z',
    'M12 2.75v11M8 6.75h8M8 10.25h8',
  ),
  'vegetables-mushroom-soup': outline(
    bowl,
    'M7.5 8a4.5 4.5 0 0 1 9 0zM10.5 8v4.5M13.5 8v4.5',
    steam(4.5, 19.5),
  ),
  'vegetables-plate': outline(
    plate,
    'M6 16.5l-.5-3.5M9.5 16.5l.5-3.5',
    'M4.5 13a2.25 2.25 0 0 1 0-4.5 3.25 3.25 0 0 1 6.5 0 2.25 2.25 0 0 1 0 4.5z',
    'M17 16.5l-2.5-6a1.5 1.5 0 0 1 1.5-2h3a1.5 1.5 0 0 1 1.5 2l-2.5 6M17.5 8.5V4M17.5 8.5l2.5-3.5M17.5 8.5L15 5',
  ),
  'vegetables-pumpkin': outline(
    { cx: 12, cy: 14, rx: 3.25, ry: 6.75 },
    'M10 8.5C5.5 6.5 2.75 9.75 2.75 14s2.75 7.5 7.25 5.5M14 8.5c4.5-2 7.25 1.25 7.25 5.5s-2.75 7.5-7.25 5.5',
    'M12 7.25q0-3 2.5-4.25',
  ),
  'vegetables-salad': outline(lucide.salad),
}
