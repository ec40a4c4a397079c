import { ActivityIndicator } from 'react-native'

interface Props {
  size?: 'small' | 'large'
  color?: string
}

export const Spinner = ({ size = 'small', color = 'rgb(140, 148, 157)' }: Props) => (
  <ActivityIndicator size={size} color={color} />
)
