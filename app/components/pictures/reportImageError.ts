import { captureException } from '@zelto/platform/crashReporter'
import { type ImageSourcePropType } from 'react-native'

// Signed addresses carry secrets, and a data address is the picture itself.
const withoutSecrets = (address: string) =>
  address.split(address.startsWith('data:') ? ',' : /[?#]/, 1)[0] ?? ''

export const reportImageError = (source: ImageSourcePropType | undefined, error: string) => {
  const { uri = '', headers } = (typeof source === 'object' && [source].flat()[0]) || {}
  captureException(new Error('Error loading image'), {
    extra: {
      uri: withoutSecrets(uri),
      hasAuthToken: !!headers?.Authorization,
      // The platform's error text may contain the address too, perhaps encoded differently.
      error: error
        .split(uri)
        .join(withoutSecrets(uri))
        .replace(/[?#]\S*/g, ''),
    },
  })
}
