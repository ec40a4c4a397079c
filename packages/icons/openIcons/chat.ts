/*
 * Draws speech bubbles and thumbs as lines. ThumbsUp and ThumbsDown share one set of paths, so an
 * edit to thumb changes both.
 */
import { box } from '../box'
import { icon, openIcon } from '../icon'
import { questionMark } from '../motifs/questionMark'
import { darkLine, line } from '../paints'

/**
 * The second bubble is an open line: it starts and stops where the first one would cover it. If
 * the front bubble moves, these two ends must move with it.
 */
export const ChatIcon = icon({
  surface: box(18, 18),
  paint: line('#737981', 1),
  shapes: [
    'M3.5 1.5h7a2 2 0 0 1 2 2v4a2 2 0 0 1-2 2H6.25L3.5 12V9.5a2 2 0 0 1-2-2v-4a2 2 0 0 1 2-2z',
    'M14.5 5.5a2 2 0 0 1 2 2v4a2 2 0 0 1-2 2V16l-2.75-2.5H9A2 2 0 0 1 7.1 12',
  ],
})

/**
 * The bubble runs from 2.5 to 21.5, so its middle is at 12, where questionMark has its dot.
 */
export const CommentQuestion = openIcon({
  surface: box(24, 24),
  paint: darkLine,
  shapes: [
    'M4.5 2h15a2 2 0 0 1 2 2v11.5a2 2 0 0 1-2 2H11l-5 4v-4H4.5a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2z',
    ...questionMark,
  ],
})

const thumb = [
  'M25 42l13.5-31c1.2-3 3.6-5 6.8-5a8.7 8.7 0 0 1 8.7 8.7V31h19.5a6 6 0 0 1 0 12h1.5a6 6 0 0 1 0 12h-2a6 6 0 0 1 0 12H71a5.5 5.5 0 0 1 0 11H25z',
  'M74 43H64M73 55H64M71 67h-7',
  'M25 42H11a5 5 0 0 0-5 5v26a5 5 0 0 0 5 5h14',
]

export const ThumbsUp = openIcon({
  surface: box(86, 84),
  paint: line('currentColor', 5),
  shapes: thumb,
  properties: { fill: '#000' },
})

/**
 * A half turn, not a mirror image, so the cuff moves from the left to the right. The turning point
 * 43, 42 is the middle of the 86 by 84 box and must follow any change of its size.
 */
export const ThumbsDown = openIcon({
  surface: box(86, 84),
  paint: { ...line('currentColor', 5), transform: 'rotate(180 43 42)' },
  shapes: thumb,
  properties: { fill: '#000' },
})
