import { TILE_ICON_COLOR } from '@zelto/components/labels/IconTile'
import { MeterPlus } from '@zelto/icons/handDrawnIcons'
import { GutterView } from '@zelto/theme/GutterView'
import { messages } from '@zelto/translations/messages'
import { type ComponentProps } from 'react'
import SectionHeader from '../../../components/text/SectionHeader'

/** The title of the section for readings. Applicants see it in another colour. */
export const BiomarkersHeader = (
  props: Pick<ComponentProps<typeof SectionHeader>, 'accessory' | 'textStyle'>,
) => (
  <GutterView fills={false}>
    <SectionHeader
      {...props}
      size="Medium"
      showSeparator={false}
      bottomMargin={false}
      labelMessage={messages.biomarkerHeading}
      icon={<MeterPlus color={TILE_ICON_COLOR} />}
    />
  </GutterView>
)
