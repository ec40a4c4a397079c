/*
 * Fills one page object with samples, each a function that takes nothing and returns what is to be
 * drawn, so no sample is built until it is called. Most samples map a fixed list of names, sizes
 * or variants to one component. PICTURE is shared by the avatars and the image sample, and SIZES
 * and USERS by the two avatar samples.
 */
import { Avatar } from '@zelto/ui-kit/components/display/Avatar'
import { Badge } from '@zelto/ui-kit/components/display/Badge'
import { Image } from '@zelto/ui-kit/components/display/Image'
import { Logo } from '@zelto/ui-kit/components/display/Logo'
import { CaptionText } from '@zelto/ui-kit/components/text/Text'
import { Icon } from '@zelto/ui-kit/icons/Icon'
import { StyleSheet, View } from 'react-native'
import { ICON_NAMES } from '../iconNames'
import { type Page } from '../Page'

const styles = StyleSheet.create({
  icon: { alignItems: 'center', gap: 4, width: 104, padding: 4 },
})

/**
 * The SVG has to be percent-encoded: a bare # in a data URI begins the fragment, so the picture
 * would end at its first colour.
 */
const PICTURE = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48"><path fill="#9CDCFF" d="M0 0h48v48H0z"/><circle cx="24" cy="19" r="9" fill="#7A4B2B"/><path fill="#FFF" d="M6 48a18 18 0 0 1 36 0z"/></svg>',
)}`

/**
 * Three sizes by three users give nine avatars, with the keys small0 to large2.
 */
const SIZES = ['small', 'medium', 'large'] as const
/**
 * The order counts, because the sample with notifications takes USERS[1]. That name has two spaces
 * in a row, so splitting it at single spaces gives an empty part. The undefined entry stands for
 * having no user at all.
 */
const USERS = [
  { photoUrl: PICTURE, fullName: 'Dolores Huerta' },
  { fullName: 'María  del Carmen Ruiz' },
  undefined,
]

export const kitIcons: Page = {
  title: 'Kit: icons and avatars',
  // Texts in pictures keep their size.
  largestFont: 1,
  samples: {
    Icon: () =>
      ICON_NAMES.map(name => (
        <View key={name} style={styles.icon}>
          <Icon name={name} />
          <CaptionText textAlign="center">{name}</CaptionText>
        </View>
      )),
    'Beside texts, and in forms': () =>
      [16, 20, 24, 120].map(size => <Icon key={size} name="heart-beat" width={size} height={size} />),
    'Filled, where they can be': () =>
      (['like', 'dislike', 'thumbs-up', 'thumbs-down', 'logomark-optical', 'wordmark'] as const).map(name => (
        <Icon key={name} name={name} stroke="blueBase" fill="blueBase" />
      )),
    Logo: () =>
      (['horizontal', 'vertical', 'wordmark', 'orlix'] as const).map(variant => (
        <Logo key={variant} variant={variant} />
      )),
    'Avatar: a photo, a name, neither': () =>
      SIZES.flatMap(size => USERS.map((user, index) => <Avatar key={size + index} {...{ size, user }} />)),
    'With notifications': () =>
      SIZES.map(size => <Avatar key={size} size={size} user={USERS[1]} notifications={3} />),
    'Badge, small and large': () => (
      <>
        <Badge value={5} />
        {[1, 5, 999, 1500, 12000].map(value => (
          <Badge key={value} variant="large" value={value} />
        ))}
      </>
    ),
    Image: () => (
      <Image source={{ uri: PICTURE }} width={120} aspectRatio={1} accessibilityLabel="A person" />
    ),
  },
}
