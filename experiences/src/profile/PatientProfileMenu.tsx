/*
 * Draws the profile as a card: the header with the picture, then a pressable row for each entry of
 * `profileRows` that is shown. The caller passes the field values as separate properties. They go
 * to the header as a whole, and each row picks its own by the entry's `value`. A press ends in
 * `onSelectMenuItem`, with the key of the row or of the picture.
 */
import { Card } from '@zelto/components/cards/Card'
import { IconTile, TILE_ICON_COLOR } from '@zelto/components/labels/IconTile'
import { MenuItem } from '@zelto/components/rows/MenuItem'
import { useTheme } from '@zelto/components/styled'
import { useHasRoomForIcons } from '@zelto/theme/useHasRoomForIcons'
import { type ComponentProps } from 'react'
import { ProfileHeader } from './ProfileHeader'
import { type ProfileItem, profileRows } from './profileRows'

/**
 * Derived from the table of rows, so an entry there with a new `value`, such as `timeZone`, also
 * adds an optional string property here.
 */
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
}: Props) => {
  const hasIcons = useHasRoomForIcons()
  return (
    <Card style={{ marginHorizontal: useTheme().standardSpacingMedium }}>
      <ProfileHeader {...values} onPress={() => onSelectMenuItem('ProfilePicture')} />
      {profileRows
        .filter(({ key }) => spanishLanguageEnabled || key !== 'PrimaryLanguage')
        .map(({ key, value, Icon, title, add }) => (
          <MenuItem
            key={key}
            icon={
              hasIcons && (
                <IconTile size="large">
                  <Icon color={TILE_ICON_COLOR} />
                </IconTile>
              )
            }
            title={title}
            subtitleValue={values[value]}
            subtitleDefaultAction={add}
            onPress={() => onSelectMenuItem(key)}
          />
        ))}
    </Card>
  )
}
