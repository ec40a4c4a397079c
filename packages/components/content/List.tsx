import { InterposeView } from '@zelto/theme/InterposeView'
import { type ReactElement, type ReactNode } from 'react'
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native'
import { Row, Spacer } from '../layout/layout'
import { styled } from '../styled'
import { Base } from '../text/textFamily'

interface ListProps extends ViewProps {
  direction?: 'row' | 'column'
  /** An element to put between the children. */
  spacer?: ReactElement
  /** The style of the view around the children and the spacers. Only used with a `spacer`. */
  interposeStyle?: StyleProp<ViewStyle>
}

/** Shows its children in a column or a row. */
export const List = ({
  direction = 'column',
  spacer,
  interposeStyle,
  style,
  children,
  ...rest
}: ListProps) => (
  <View {...rest} style={[{ flexDirection: direction }, style]}>
    {spacer ? (
      <InterposeView with={spacer} flexDirection={direction} style={interposeStyle}>
        {children}
      </InterposeView>
    ) : (
      children
    )}
  </View>
)

const ListText = styled(Base)<{ $isTerm?: boolean }>(({ theme, $isTerm }) => ({
  color: theme.listBaseTextFontColor,
  fontSize: theme.listBaseTextFontSize,
  fontWeight: $isTerm ? theme.listTermFontWeight : theme.listDefinitionFontWeight,
  lineHeight: `${theme.listBaseTextLineHeight}px`,
}))

interface DescriptionProps {
  term: string
  description: string
  spacer?: ReactElement
  direction?: 'row' | 'column'
}

/** A term and its description, each with its own font weight. */
export const DescriptionListItem = ({ term, description, spacer, direction }: DescriptionProps) => (
  <View style={{ flexDirection: direction }}>
    <ListText $isTerm>{term}</ListText>
    {spacer}
    <ListText style={{ flexShrink: 1 }}>{description}</ListText>
  </View>
)

const BULLET = '•'
const POINT = '.'

export const SimpleBulletedListItem = ({ children }: { children?: ReactNode }) => (
  <Row alignItems="flex-start">
    <ListText>{BULLET}</ListText>
    <Spacer width={8} />
    {children}
  </Row>
)

export const SimpleNumberedListItem = ({
  itemNumber,
  children,
}: {
  itemNumber: number
  children?: ReactNode
}) => (
  <Row alignItems="flex-start">
    <ListText>{itemNumber}</ListText>
    <Spacer width={1} />
    <ListText>{POINT}</ListText>
    <Spacer width={8} />
    {children}
  </Row>
)
