import { StyleSheet } from 'react-native'
import FadeInImage from '../../../components/pictures/FadeInImage'
import { pictureSource } from '../../../components/pictures/pictureSource'
import { useSelector } from '../../../store/hooks'
import { selectAuthToken } from '../../../store/slices/auth'
import { selectWebsiteURL } from '../../../store/slices/config'
import { APP_URL } from '../../../store/urlEnvironments'

const styles = StyleSheet.create({
  place: { width: '100%', backgroundColor: 'transparent' },
  picture: { width: '100%', aspectRatio: 3 / 2 },
})

/** A picture in a card of the bot. */
export const StructuredChatImage = ({ url }: { url: string }) => {
  const authToken = useSelector(selectAuthToken)
  const websiteURL = useSelector(selectWebsiteURL)
  // The bot always sends the address on the production website. On a test environment the picture is loaded from its own website.
  const address = url.replace(APP_URL.PRODUCTION, () => websiteURL)
  return (
    <FadeInImage
      source={pictureSource(address, authToken)}
      resizeMode="contain"
      placeholderStyle={styles.place}
      style={styles.picture}
    />
  )
}
