import { primitives } from '@zelto/tokens/primitives'
import { messages } from '@zelto/translations/messages'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { isValidElement, type ReactNode } from 'react'
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native'
import { Row } from '../layout/layout'
import { useTheme } from '../styled'
import { Heading4, Label } from '../text/textFamily'
import { CardPicture } from './CardPicture'
import { cardText } from './cardText'
import { type ContentCardItem } from './ContentCardItem'
import { chooseIcon } from './typeIcons'
import { useLineLimit } from './useLineLimit'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignContent: 'stretch', flexGrow: 1, rowGap: 8 },
  texts: { flexGrow: 1, flexShrink: 1, justifyContent: 'center' },
  bubble: {
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: 8,
    paddingHorizontal: 12,
    paddingVertical: 8,
    lineHeight: 16,
  },
  person: { width: 32, height: 32, borderRadius: 30 },
  nutrition: { flexDirection: 'row', flexWrap: 'wrap', paddingTop: 8 },
  typeLine: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6 },
  type: { flexDirection: 'row', flexShrink: 1, alignItems: 'center', gap: 6 },
  typeInfo: { flexShrink: 1 },
  picture: { flexGrow: 1, minHeight: 120, maxHeight: 200, borderRadius: 10 },
})

/** The room for long words. With large texts the picture of a narrow phone stands below them. */
const TEXTS_WIDTH = 110

const SEPARATOR = ' · '
const NUTRITION = [
  [messages.serving, 'servingSize'],
  [messages.carbs, 'carbs'],
  [messages.protein, 'protein'],
] as const

/** A message of the chat, on the side of whoever wrote it. */
const Message = ({ item }: { item: ContentCardItem }) => {
  const isOwn = item.subType === 'fromUser'
  const { oxygenBlue100, carbonGray200 } = primitives.color
  const colors = isOwn
    ? { backgroundColor: oxygenBlue100, marginLeft: '12%' as const }
    : { backgroundColor: carbonGray200, marginRight: '12%' as const }
  const person = item.imageUrl && <CardPicture source={item.imageUrl} style={styles.person} />
  return (
    <Row alignItems="flex-end" justifyContent={isOwn ? 'flex-end' : 'flex-start'} style={{ gap: 8 }}>
      {!isOwn && person}
      <Label style={[styles.bubble, colors]}>{item.description}</Label>
      {isOwn && person}
    </Row>
  )
}

const NutritionFacts = ({ item }: { item: ContentCardItem }) => {
  const theme = useTheme()
  const typeInfo = cardText(theme, 'listCardTypeInfo')
  const { fontWeight, fontFamily } = cardText(theme, 'listCardHeader')
  return (
    <View style={styles.nutrition}>
      {NUTRITION.map(([message, fact]) => (
        <View key={fact} style={{ marginRight: theme.listCardNutritionMarginRight }}>
          <Label
            message={message}
            style={[
              typeInfo,
              { color: theme.listCardTypeInfoFontColor, marginBottom: theme.listCardNutritionMargin },
            ]}
          />
          <Label style={[typeInfo, { fontWeight, fontFamily }]}>{item[fact]}</Label>
        </View>
      ))}
    </View>
  )
}

interface TypeLineProps {
  item: ContentCardItem
  cardFeedback?: ReactNode
}

/** What kind of content it is. */
const TypeLine = ({ item, cardFeedback }: TypeLineProps) => {
  const theme = useTheme()
  const isText = typeof cardFeedback === 'string'
  const style = [
    styles.typeInfo,
    cardText(theme, 'listCardTypeInfo'),
    { color: theme.listCardTypeInfoFontColor },
  ]
  return (
    <View
      style={[
        styles.typeLine,
        {
          paddingTop: theme.listCardTypeContainerPaddingTop,
          justifyContent: item.subType === 'fromUser' ? 'flex-end' : 'flex-start',
        },
      ]}
    >
      <View style={styles.type}>
        {chooseIcon(item)}
        <Label style={style}>
          {item.typeInfo}
          {cardFeedback && SEPARATOR}
          {isText && cardFeedback}
        </Label>
      </View>
      {!isText && cardFeedback}
    </View>
  )
}

interface Props {
  item: ContentCardItem
  /** Keeps the height of its content. */
  isMobile?: boolean
  /** Stands after the kind of content. An element can be pressed by itself. */
  cardFeedback?: ReactNode
  /** Leaves less room at the sides. */
  isCompact?: boolean
}

export const ListCard = ({ item, isMobile, cardFeedback, isCompact = false }: Props) => {
  const theme = useTheme()
  const { width, fontScale } = useWindowDimensions()
  const numberOfLines = useLineLimit(3)
  const { title, description, imageUrl, subType, coachName, servingSize, typeInfo, onPress } = item
  const header = cardText(theme, 'listCardHeader')
  const padding = {
    paddingVertical: theme.listCardInnerPaddingY,
    paddingHorizontal: isCompact ? theme.listCardInnerPaddingY : theme.listCardInnerPaddingX,
  }
  const typeLine = !!typeInfo && <TypeLine item={item} cardFeedback={cardFeedback} />
  // Screen readers don't find a button within another one.
  const isTypeApart = !!typeInfo && isValidElement(cardFeedback)
  return (
    <View
      style={[
        {
          borderStyle: 'solid',
          borderBottomColor: theme.listCardBorderColor,
          borderBottomWidth: theme.listCardBorderWidth,
        },
        !isMobile && { flexGrow: 1, flexShrink: 1 },
      ]}
    >
      <PressTarget
        onPress={onPress}
        style={[
          styles.row,
          padding,
          { columnGap: theme.listCardImageMarginLeft },
          isTypeApart && { paddingBottom: 4 },
        ]}
      >
        <View style={[styles.texts, { flexBasis: TEXTS_WIDTH * fontScale }]}>
          {!!title && (
            <Heading4 numberOfLines={numberOfLines} style={header}>
              {title}
            </Heading4>
          )}
          {subType && <Message item={item} />}
          {!subType && !!description && (
            <Label style={cardText(theme, 'listCardDescription')}>{description}</Label>
          )}
          {subType === 'toUser' && !!coachName && (
            <Heading4 style={[header, { fontSize: 14, lineHeight: 18 }]}>{coachName}</Heading4>
          )}
          {!!servingSize && <NutritionFacts item={item} />}
          {!isTypeApart && typeLine}
        </View>
        {!subType && imageUrl && (
          <View
            style={{
              justifyContent: 'center',
              width:
                width < theme.listCardBreakpoint ? theme.listCardImageWidth : theme.listCardWebImageWidth,
            }}
          >
            <CardPicture source={imageUrl} style={styles.picture} />
          </View>
        )}
      </PressTarget>
      {isTypeApart && (
        // It belongs to the card, whose button is above: for screen readers and the keyboard it is none of its own.
        <Pressable accessible={false} tabIndex={-1} onPress={onPress} style={[padding, { paddingTop: 0 }]}>
          {typeLine}
        </Pressable>
      )}
    </View>
  )
}
