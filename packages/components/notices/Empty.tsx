import { EmptyFridge } from '@zelto/icons/illustrations/EmptyFridge'
import { EmptyPlate } from '@zelto/icons/illustrations/EmptyPlate'
import { type LegacyIconProps } from '@zelto/icons/LegacyIconProps'
import { useState } from 'react'

type Size = Pick<LegacyIconProps, 'width' | 'height'>

/** The illustration with this number: 0 is an empty fridge, any other number an empty plate. */
export const EmptyPresentation = ({ selectedImg, ...size }: Size & { selectedImg?: number }) =>
  selectedImg === 0 ? <EmptyFridge {...size} /> : <EmptyPlate {...size} />

/** An empty fridge or an empty plate, chosen at random when it appears. */
export const Empty = (size: Size) => {
  const [selectedImg] = useState(() => (Math.random() < 0.5 ? 0 : 1))
  return <EmptyPresentation {...size} selectedImg={selectedImg} />
}
