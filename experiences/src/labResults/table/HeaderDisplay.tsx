/*
 * Renders the text at the top of a column and, where there are files, the way to open them. The
 * number of attachments picks one of three forms: plain text, a single link, or a button with a
 * dropdown menu. The wrapped viewer components do the loading and opening, so this code only
 * passes `fetchAttachment` on to them.
 */
import { DropdownMenu } from '@zelto/components/menus/DropdownMenu'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { ChevronDown } from '@zelto/icons/svgIconsIndex'
import { PressTarget } from '@zelto/ui-kit/behaviour/PressTarget'
import { type LabAttachment } from '@zelto/wire/labResults'
import { useContext } from 'react'
import { StyleSheet, View } from 'react-native'
import { ReserveRoomContext } from '../../staffViews/ReserveRoomContext'
import { type FetchAttachment } from '../attachments'
import { labResultsMessages } from '../labResultsMessages'
import { WrappedAttachmentMenuOption, WrappedAttachmentViewerText } from './AttachmentViewerWrapper'
import { TableLink, TableText } from './tableText'

const styles = StyleSheet.create({ label: { flexDirection: 'row', alignItems: 'center', gap: 4 } })

/** The width of the menu, and its distance from the label. */
const MENU_LAYOUT = { width: 300, top: 15, left: -57.5 }

interface Props {
  attachments?: LabAttachment[]
  fetchAttachment: FetchAttachment
  zeltoOrdered: boolean
  /**
   * Held by `ColumnHeader` and not here, because `TooltipArea` needs it too: it hides the tooltip
   * while the menu is open, and closes the menu when staff leave the header.
   */
  isMenuOpen: boolean
  setMenuOpen: (isOpen: boolean) => void
}

/**
 * Says who has ordered the tests of a column. If the laboratory has attached a file, the text is a link to it; with several
 * files, it opens a menu with them.
 */
export const HeaderDisplay = ({
  attachments = [],
  fetchAttachment,
  zeltoOrdered,
  isMenuOpen,
  setMenuOpen,
}: Props) => {
  // This hook and the next one have to stay above the early returns. The number of attachments can
  // change between renderings, and React needs the same hooks in the same order each time.
  const label = useMessageText(labResultsMessages[zeltoOrdered ? 'zeltoOrdered' : 'nonZeltoOrdered'])
  const reserveRoom = useContext(ReserveRoomContext)
  // Undefined for an empty list as well as for a missing one, which the default turns into an
  // empty list.
  const [first] = attachments
  if (!first) return <TableText>{label}</TableText>
  if (attachments.length === 1)
    return <WrappedAttachmentViewerText label={label} attachment={first} fetchAttachment={fetchAttachment} />
  return (
    <View>
      <PressTarget aria-expanded={isMenuOpen} onPress={() => setMenuOpen(!isMenuOpen)} style={styles.label}>
        <TableLink>{label}</TableLink>
        <ChevronDown width={12} height={12} />
      </PressTarget>
      <DropdownMenu
        isMenuVisible={isMenuOpen}
        setIsMenuVisible={setMenuOpen}
        styleOptions={MENU_LAYOUT}
        accessibilityLabel={label}
      >
        <View ref={reserveRoom}>
          {attachments.map((attachment, index) => (
            <WrappedAttachmentMenuOption
              key={index}
              {...{ attachment, fetchAttachment }}
              isLast={index === attachments.length - 1}
            />
          ))}
        </View>
      </DropdownMenu>
    </View>
  )
}
