/*
 * Small building blocks for layouts: gaps, rows, columns and dividing lines. `Row` and `Column`
 * fill in defaults and hand the other view properties on to their styled views, which turn the
 * placement into flexbox styles.
 */
import { type ComponentProps } from 'react'
import { type FlexAlignType, type View, type ViewStyle } from 'react-native'
import { styled } from '../styled'

/** Empty space of a fixed size. */
export const Spacer = styled.View<{ height?: number; width?: number }>(({ height, width }) => ({
  height: height || 0,
  width: width || 0,
}))

interface Placement {
  alignItems?: FlexAlignType
  justifyContent?: ViewStyle['justifyContent']
}

/**
 * Has no defaults: without values, the platform's own alignment applies, whereas `Row` centres its
 * children vertically.
 */
export const StyledRow = styled.View<Placement>(({ alignItems, justifyContent }) => ({
  flexDirection: 'row',
  alignItems,
  justifyContent,
}))

/** Lays out its children from left to right. */
export const Row = ({
  alignItems = 'center',
  justifyContent = 'flex-start',
  ...rest
}: ComponentProps<typeof View> & Placement) => (
  <StyledRow alignItems={alignItems} justifyContent={justifyContent} {...rest} />
)

const StyledColumn = styled.View<Pick<Placement, 'alignItems'>>(({ alignItems }) => ({
  flexDirection: 'column',
  alignItems,
}))

/** Lays out its children from top to bottom. */
export const Column = ({
  alignItems = 'center',
  ...rest
}: ComponentProps<typeof View> & Pick<Placement, 'alignItems'>) => (
  <StyledColumn alignItems={alignItems} {...rest} />
)

/** A thin line: horizontal for "row", vertical for "column". */
export const Divider = styled.View<{ direction?: 'row' | 'column'; thickness?: number }>(
  ({ theme, direction = 'row', thickness = theme.dividerDefaultThickness }) => {
    // The margins lie across the line: above and below a horizontal one, left and right of a
    // vertical one. A vertical line gets its height from a parent that stretches it, which `Row`
    // with its default `center` doesn't.
    const margin = theme.dividerDefaultAxisMargins
    const backgroundColor = theme.dividerColor
    return direction === 'row'
      ? { backgroundColor, height: thickness, width: '100%', marginVertical: margin }
      : { backgroundColor, width: thickness, height: 'auto', marginHorizontal: margin }
  },
)
