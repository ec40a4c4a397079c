/*
 * Renders a pager that holds no state: a press only hands the wanted page to the parent, and the
 * text and disabled buttons follow once the parent passes that page back.
 */
import { IconButton } from '@zelto/components/buttons/IconButton'
import { ArrowLeftCircle, ArrowRightCircle } from '@zelto/icons/svgIconsIndex'
import { messages } from '@zelto/translations/messages'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { StyleSheet, View } from 'react-native'

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
})

interface Props {
  /** The first page is 0. */
  page: number
  /**
   * The last page is `pageCount - 1`: with 3 pages, page 2 shows "3 / 3" and disables the next
   * button.
   */
  pageCount: number
  /**
   * Receives the neighbouring page, also counted from 0. Only the disabled buttons keep it in
   * range.
   */
  onChange: (page: number) => void
}

/** Buttons for the previous and the next page, with the number of the current page between them. */
export const PageButtons = ({ page, pageCount, onChange }: Props) => (
  <View style={styles.row}>
    <IconButton
      appearance="minimal"
      labelMessage={messages.previous}
      icon={<ArrowLeftCircle />}
      disabled={page === 0}
      onPress={() => onChange(page - 1)}
    />
    <View role="status">
      <BodyText text={`${page + 1} / ${pageCount}`} />
    </View>
    <IconButton
      appearance="minimal"
      labelMessage={messages.next}
      icon={<ArrowRightCircle />}
      disabled={page >= pageCount - 1}
      onPress={() => onChange(page + 1)}
    />
  </View>
)
