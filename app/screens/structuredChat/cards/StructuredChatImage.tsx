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

/** Cards name pictures by their address on the production website. */
export const StructuredChatImage = ({ url }: { url: string }) => {
  const authToken = useSelector(selectAuthToken)
  const websiteURL = useSelector(selectWebsiteURL)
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
