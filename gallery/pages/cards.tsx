/*
 * Collects samples of pictures, cards, lists, a table and avatars into one page object, where each
 * name leads to a function that returns the elements to draw. Several card samples spread a shared
 * constant and change a few fields, so an edit to ARTICLE shows in the carousel, the list cards
 * and the chat card alike. Presses go to handlers that do nothing. The only state kept here is in
 * SlowPicture, whose source arrives late. The import of iconComponents binds no name, so it is
 * there for what loading it does.
 */
import { Card } from '@zelto/components/cards/Card'
import { Carousel } from '@zelto/components/cards/Carousel'
import { CarouselCard } from '@zelto/components/cards/CarouselCard'
import { type ContentCardItem } from '@zelto/components/cards/ContentCardItem'
import { FeedbackButton } from '@zelto/components/cards/FeedbackButton'
import { FeedbackContainer } from '@zelto/components/cards/FeedbackContainer'
import { InChatFeedbackCard, InChatListCard } from '@zelto/components/cards/InChatListCard'
import { InsightCard } from '@zelto/components/cards/InsightCard'
import { LinkTile } from '@zelto/components/cards/LinkTile'
import { ListCard } from '@zelto/components/cards/ListCard'
import {
  DescriptionListItem,
  List,
  SimpleBulletedListItem,
  SimpleNumberedListItem,
} from '@zelto/components/content/List'
import { NumberedList } from '@zelto/components/content/NumberedList'
import { ProgressiveImage } from '@zelto/components/content/ProgressiveImage'
import { renderNumberedList } from '@zelto/components/content/renderNumberedList'
import { SuccessDiscs } from '@zelto/components/content/SuccessDiscs'
import { Table, TableCell, TableRow } from '@zelto/components/content/Table'
import { IconTile, TILE_ICON_COLOR } from '@zelto/components/labels/IconTile'
import { Spacer } from '@zelto/components/layout/layout'
import { Avatar } from '@zelto/components/people/Avatar'
import { ListContainer } from '@zelto/components/rows/ListContainer'
import { MenuItem } from '@zelto/components/rows/MenuItem'
import { MenuItemText, MenuItemTextBold } from '@zelto/components/rows/menuItemTexts'
import { BodySpaced, BodySpacedSmall } from '@zelto/components/text/textFamily'
import { PencilIcon, UserCircle } from '@zelto/icons/svgIcons'
import { messages } from '@zelto/translations/messages'
import '@zelto/ui-kit/icons/iconComponents'
import { useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { type Page } from '../Page'
import { pictures } from '../pictures'

/**
 * Samples made of rows are wrapped in wide to take the full width of their container, while tile
 * gives each LinkTile the same fixed width to fill.
 */
const styles = StyleSheet.create({
  wide: { width: '100%' },
  tile: { width: 150, minHeight: 100 },
  carousel: { gap: 16 },
  card: { padding: 20 },
  insight: { width: '100%', paddingTop: 16, paddingRight: 16 },
})

/**
 * One shared function for every handler on the page, so that a press has no effect beyond what the
 * component itself shows.
 */
const noop = () => {}

/**
 * The full set of fields for an article. Samples that need less spread it and set a field to
 * undefined afterwards; the order matters, since a field placed before the spread would be
 * overwritten by the value from here. Note that imageUrl takes the whole picture object here, not
 * its uri.
 */
const ARTICLE: ContentCardItem = {
  title: 'What to eat when everybody around you eats bread',
  description: 'Six ideas for family dinners, parties and long days at work.',
  typeIcon: 'read',
  typeInfo: 'Article · 5 min',
  imageUrl: pictures.good,
  thumbnailUrl: pictures.thumbnail,
  onPress: noop,
}

/**
 * Has no title, unlike ARTICLE. The ListCard sample uses it twice and adds a subType for the
 * direction, with a coachName only on the message to the user.
 */
const MESSAGE: ContentCardItem = {
  description: 'Eggs and half an avocado are a good breakfast. How was your glucose two hours later?',
  typeIcon: 'chatMessage',
  typeInfo: 'March 4',
  imageUrl: pictures.person,
  onPress: noop,
}

/**
 * Each entry serves as key, icon name and visible label of one card, so an icon can be matched to
 * its name on the page. Entries must therefore be unique.
 */
const TYPES = ['read', 'listen', 'watch', 'recipe', 'restaurant', 'grocery', 'food', 'community', 'bookmark']

/** Its source comes after three seconds, as on a slow line. */
const SlowPicture = () => {
  // Stays undefined until the timer fires, so ProgressiveImage is first drawn with nothing but its
  // thumbnail to show.
  const [source, setSource] = useState<{ uri: string }>()
  // The empty dependency list starts one timer per mount. To see the wait again, the sample has to
  // be mounted anew.
  useEffect(() => {
    const timer = setTimeout(() => setSource(pictures.good), 3000)
    // Leaving the page within the three seconds stops the timer, so no state is set on a component
    // that is gone.
    return () => clearTimeout(timer)
  }, [])
  // Width and height are given from the first render on, while source is still undefined, so the
  // picture's place does not depend on when the source comes.
  return (
    <ProgressiveImage imageProps={{ source, width: 180, height: 120 }} thumbnailSource={pictures.thumbnail} />
  )
}

/**
 * Only the text of an insight. One InsightCard sample adds an icon, a link and a feedback value to
 * it, the other shows it bare, so optional fields belong in the first sample and not here.
 */
const INSIGHT = {
  title: 'Your glucose is lower after a walk',
  details: 'On days with a walk after dinner it was 18 mg/dL lower the next morning.',
}
/**
 * Shared by InsightCard and FeedbackContainer. The second gets them spread as props, so a name
 * added here reaches it as a prop too; that is why dismiss is added only where the full
 * InsightCard is drawn.
 */
const handlers = { link: noop, like: noop, dislike: noop }

/**
 * Some samples carry odd input on purpose. The text for renderNumberedList has the markers 1) and
 * 10) in one line, with plain sentences before and after. In the table, the Avocado row has one
 * value in data and one TableCell as its child, which together match the two headers. The
 * ScrollView around the table has a tabIndex of 0, so that the keyboard can focus it and scroll
 * sideways.
 */
export const cards: Page = {
  title: 'Pictures, cards and lists',
  samples: {
    Card: () => (
      <Card style={styles.card}>
        <BodySpaced message={messages.pairMeterCalloutDescription} />
      </Card>
    ),
    // Without 'as const' the sizes would widen to string and no longer fit a prop that takes only
    // certain names. The other lists of sizes written in place with it follow the same rule.
    IconTile: () =>
      (['medium', 'large'] as const).map(size => (
        <IconTile key={size} size={size}>
          <UserCircle color={TILE_ICON_COLOR} />
        </IconTile>
      )),
    // The drawing gets half the size of the discs, 84 of 168, which leaves a ring of 42 on each
    // side if it is centred.
    SuccessDiscs: () => (
      <SuccessDiscs size={168} drawingSize={84} hasWhiteDisc>
        <PencilIcon />
      </SuccessDiscs>
    ),
    'ProgressiveImage: good, slow, broken, with headers': () => (
      <>
        <ProgressiveImage imageProps={{ source: pictures.good, width: 180, height: 120 }} />
        <SlowPicture />
        <ProgressiveImage imageProps={{ source: pictures.broken, width: 180, height: 120 }} />
        <ProgressiveImage imageProps={{ source: pictures.withHeaders, width: 180, height: 120 }} />
      </>
    ),
    'Carousel with CarouselCard': () => (
      <Carousel
        carouselItems={[
          ARTICLE,
          { ...ARTICLE, imageUrl: undefined, typeIcon: 'recipe', typeInfo: 'Recipe' },
          { ...ARTICLE, typeIcon: 'watch', typeInfo: '12 min', shadeRight: true },
        ]}
        renderFunction={item => <CarouselCard item={item} />}
        contentContainerStyle={styles.carousel}
      />
    ),
    'CarouselCard, landscape': () => <CarouselCard displayLandscape item={ARTICLE} />,
    // Five cards for five shapes of item: a full article, a compact one without a picture but with
    // feedback, a food with its serving and nutrients, and a message in each direction. The food
    // is written out in place, because it shares no text with ARTICLE.
    ListCard: () => (
      <View style={styles.wide}>
        <ListCard isMobile item={ARTICLE} />
        <ListCard isMobile isCompact item={{ ...ARTICLE, imageUrl: undefined }} cardFeedback="Submitted" />
        <ListCard
          isMobile
          item={{
            title: 'Greek salad',
            typeIcon: 'food',
            typeInfo: 'Food',
            servingSize: '1 cup',
            carbs: '8 g',
            protein: '6 g',
            imageUrl: pictures.good,
          }}
        />
        <ListCard isMobile item={{ ...MESSAGE, subType: 'toUser', coachName: 'Ana María Rodríguez' }} />
        <ListCard isMobile item={{ ...MESSAGE, subType: 'fromUser' }} />
      </View>
    ),
    'ListCard, every icon': () => (
      <View style={styles.wide}>
        {TYPES.map(type => (
          <ListCard key={type} isMobile item={{ typeIcon: type, typeInfo: type }} />
        ))}
      </View>
    ),
    'InChatListCard, InChatFeedbackCard': () => (
      <View style={styles.wide}>
        <InChatListCard isMobile header />
        <InChatListCard isMobile item={ARTICLE} onPress={noop} />
        <InChatListCard isMobile viewAll onPress={noop} />
        <InChatFeedbackCard isMobile onFeedback={noop} />
      </View>
    ),
    // Both color names are built from one word: 'Blue' gives linkTileBlueBackground and
    // linkTileBlueText, so a color added here needs both. The first entry is undefined; the &&
    // then passes undefined for both props, which leaves the tile to its defaults, and the key
    // falls back to 'default'.
    LinkTile: () => (
      <>
        {([undefined, 'Blue', 'Green', 'Purple', 'Pink', 'Orange', 'Red'] as const).map(color => (
          <View key={color ?? 'default'} style={styles.tile}>
            <LinkTile
              title="Eating out"
              backgroundColor={color && `linkTile${color}Background`}
              labelColor={color && `linkTile${color}Text`}
              onTilePress={noop}
            />
          </View>
        ))}
      </>
    ),
    // The icon is passed as a plain uri string, unlike the picture objects in ARTICLE. The
    // feedback value 'like' shows the card as already rated, and dismiss is added on top of the
    // shared handlers.
    InsightCard: () => (
      <View style={styles.insight}>
        <InsightCard
          insight={{
            ...INSIGHT,
            iconUrl: pictures.good.uri,
            ctaLink: { url: '/history', label: messages.learnMore },
            feedback: 'like',
          }}
          handlers={{ ...handlers, dismiss: noop }}
        />
      </View>
    ),
    'InsightCard without a link': () => <InsightCard insight={INSIGHT} handlers={handlers} />,
    // The size also decides the state, so two buttons cover both: 26 > 26 is false and gives the
    // unselected one, 40 > 26 is true and gives the selected one.
    FeedbackButton: () =>
      [26, 40].map(size => (
        <FeedbackButton key={size} type="like" size={size} isSelected={size > 26} onPress={noop} />
      )),
    // Only the small container lies in a row; medium and large stand in a column. Three samples
    // thus cover each size and both directions.
    FeedbackContainer: () =>
      (['small', 'medium', 'large'] as const).map(size => (
        <FeedbackContainer
          key={size}
          {...handlers}
          size={size}
          hasBorder={false}
          direction={size === 'small' ? 'row' : 'column'}
        />
      )),
    'ListContainer with MenuItem': () => (
      <View style={styles.wide}>
        <ListContainer isFirstInList>
          <MenuItem
            noIndent
            omitBorder
            icon={<UserCircle />}
            title={messages.emailAddress}
            subtitleValue="ana.maria.rodriguez.de.la.fuente@example.com"
          />
        </ListContainer>
        <ListContainer isLastInList>
          <MenuItem
            noIndent
            omitBorder
            icon={<UserCircle />}
            title={messages.phone}
            subtitleDefaultAction={messages.learnMore}
          />
        </ListContainer>
      </View>
    ),
    'MenuItem, done, light, small': () => (
      <View style={styles.wide}>
        <MenuItem
          hasStrike
          colorfulArrow
          textSize="Large"
          title={messages.glucoseReflectionNutritionGuide}
          subtitleValue="At least 3x/week"
        />
        <MenuItem
          lightSubtitleValue
          smallPadding
          icon={<PencilIcon />}
          title={messages.glucoseReflectionNutritionGuide}
          subtitleValue="At least 3x/week"
        />
        <MenuItem disabled textSize="Small" title={messages.phone} />
      </View>
    ),
    'MenuItemText, MenuItemTextBold': () => (
      <>
        <MenuItemText message={messages.phone} />
        <MenuItemTextBold textSize="Large" message={messages.phone} />
      </>
    ),
    'List, DescriptionListItem': () => (
      <List spacer={<Spacer height={8} />}>
        <DescriptionListItem
          direction="row"
          term="Net carbs"
          spacer={<Spacer width={8} />}
          description="8 g"
        />
        <DescriptionListItem
          direction="row"
          term="Protein"
          spacer={<Spacer width={8} />}
          description="21 g"
        />
      </List>
    ),
    'SimpleBulletedListItem, SimpleNumberedListItem': () => (
      <View style={styles.wide}>
        <SimpleBulletedListItem>
          <BodySpaced>Two eggs</BodySpaced>
        </SimpleBulletedListItem>
        <SimpleNumberedListItem itemNumber={3}>
          <BodySpaced>Fry them on both sides.</BodySpaced>
        </SimpleNumberedListItem>
      </View>
    ),
    'NumberedList, also of a text with markers': () => (
      <View style={styles.wide}>
        <NumberedList
          rows={[
            { number: 1, content: <BodySpaced message={messages.dmocUnder70Suggestion1} /> },
            { number: 2, content: <BodySpaced message={messages.dmocUnder70Suggestion2} /> },
          ]}
        />
        {renderNumberedList(
          'Your glucose is low.\n1) Eat something 10) Recheck in 15 minutes.\nDo not drive.',
        )}
      </View>
    ),
    'Table, TableRow, TableCell': () => (
      <ScrollView horizontal tabIndex={0}>
        <Table>
          <TableRow name="Headers" data={['Food', 'Carbs']} />
          <TableRow name="Avocado" data={['2 g']}>
            <TableCell value={<BodySpacedSmall>Half an avocado</BodySpacedSmall>} />
          </TableRow>
        </Table>
      </ScrollView>
    ),
    // The five sizes are drawn without an imageUrl. The last two share size and name and differ
    // only in the address, one good and one broken, so the fallback can be compared with a real
    // picture.
    Avatar: () => (
      <>
        {(['xs', 'sm', 'md', 'lg', 'xl'] as const).map(size => (
          <Avatar key={size} size={size} username="Ana Rodríguez" />
        ))}
        <Avatar size="lg" username="Ana Rodríguez" imageUrl={pictures.person.uri} />
        <Avatar size="lg" username="Ana Rodríguez" imageUrl={pictures.broken.uri} />
      </>
    ),
  },
}
