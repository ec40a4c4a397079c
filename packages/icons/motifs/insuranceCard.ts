import { medicalCross } from './medicalCross'

/** An insurance card, 0.7 times as high as wide: its frame, the cross at the left and two lines of text at the right. */
export const insuranceCard = (x: number, y: number, width: number, radius: number) => ({
  frame: { x, y, width, height: width * 0.7, rx: radius },
  cross: medicalCross(x + width * 0.3, y + width * 0.35, width * 0.36),
  text: `M${x + width * 0.6} ${y + width * 0.27}h${width * 0.24}M${x + width * 0.6} ${y + width * 0.43}h${width * 0.24}`,
})
