import { MenuItem } from '@zelto/components/rows/MenuItem'
import { type ComponentProps } from 'react'
import { View } from 'react-native'
import { ProfileHeader } from './ProfileHeader'
import { type ProfileItem, profileRows } from './profileRows'

type Values = Partial<Record<(typeof profileRows)[number]['value'], string>>

interface Props extends Values, Omit<ComponentProps<typeof ProfileHeader>, 'onPress'> {
  /** Called with the key of the pressed row, or with "ProfilePicture". */
  onSelectMenuItem: (key: ProfileItem) => void
  /** Shows the row for the language. */
  spanishLanguageEnabled?: boolean
}

/** The patient's picture, and a row for each field of the profile. */
export const PatientProfileMenu = ({
  onSelectMenuItem,
  spanishLanguageEnabled = false,
  ...values
}: Props) => (
  <View>
    <ProfileHeader {...values} onPress={() => onSelectMenuItem('ProfilePicture')} />
    {profileRows
      .filter(({ key }) => spanishLanguageEnabled || key !== 'PrimaryLanguage')
      .map(({ key, value, Icon, title, add }) => (
        <MenuItem
          key={key}
          icon={<Icon />}
          title={title}
          subtitleValue={values[value]}
          subtitleDefaultAction={add}
          onPress={() => onSelectMenuItem(key)}
        />
      ))}
  </View>
)
