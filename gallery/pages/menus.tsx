/*
 * Builds a gallery page of live samples for menus, popovers, tooltips and section tables. Each
 * entry of `samples` pairs a label with a function that returns the elements, so a sample is
 * created when its function is called and not when the module loads. Samples that need a value to
 * outlive one render mostly take it, with its setter, from the child function of `Kept`;
 * `PopoverBeside` holds its own state because it also needs refs and a measurement. The table
 * samples share one list of columns, from which the keys of the row cells are derived as well.
 */
import { Button } from '@zelto/components/buttons/Button'
import { IconButton } from '@zelto/components/buttons/IconButton'
import { ButtonDropdownMenu } from '@zelto/components/menus/ButtonDropdownMenu'
import { DropdownMenu } from '@zelto/components/menus/DropdownMenu'
import {
  RelativePosition,
  type RelativePositionValue,
} from '@zelto/components/menus/getStylesFromTargetElementRect'
import { HoverPopoverTarget } from '@zelto/components/menus/HoverPopoverTarget'
import { MenuOption } from '@zelto/components/menus/MenuOption'
import { Popover } from '@zelto/components/menus/Popover'
import { Tooltip } from '@zelto/components/menus/Tooltip'
import { PopoverPosition } from '@zelto/components/menus/TooltipPopover'
import { SectionTable } from '@zelto/components/sectionTable/SectionTable'
import { Body, Caption } from '@zelto/components/text/textFamily'
import { InfoIcon } from '@zelto/icons/svgIconsIndex'
import { getElementRect, getPageScroll } from '@zelto/platform/elementRect'
import { messages } from '@zelto/translations/messages'
import { intlFormatMessage } from '@zelto/utils/messages'
import { useLayoutEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { Kept } from '../Kept'
import { type Page } from '../Page'

/**
 * The ids serve as React keys in the `DropdownMenu` sample, so they have to stay unique. The
 * second label is much longer than the others and shows what an option does with text too long for
 * one line of the 240 wide menu.
 */
const DOCUMENTS = [
  { id: 1, label: 'Lab results' },
  { id: 2, label: 'Resultados de laboratorio con las notas de la endocrinóloga' },
  { id: 3, label: 'Referral' },
]

/** A popover that is open until the pointer leaves its target. */
const PopoverBeside = ({ position }: { position: RelativePositionValue }) => {
  // Only this box is measured. The second ref goes to both `HoverPopoverTarget` and `Popover`, so
  // the element that reacts to the pointer is also the one the popover is placed against.
  const container = useRef<View>(null)
  const target = useRef<View>(null)
  // Starting with true lets the gallery show every position at once, without a pointer. Entering
  // and leaving the target, pressing the button and `persistPopover` all write this one state, so
  // whichever comes last decides.
  const [isOpen, setOpen] = useState(true)
  // Undefined during the first render, because the box has no position until it has been laid out.
  const [offsets, setOffsets] = useState<{ left: number; top: number }>()
  // A layout effect runs once the refs are attached and before the browser paints, so the render
  // with the measured offsets replaces the first one unseen. The empty dependency list means one
  // measurement per mount: if the box moves later, the offsets stay as they were.
  useLayoutEffect(() => {
    // The first assertion holds because the outer `View` is rendered unconditionally, so its ref
    // is filled by the time this effect runs.
    const { left, top } = getElementRect(container.current!)!
    const { x, y } = getPageScroll()
    // Adds the page scroll to the position of the box: a box at left 40 and top 200 on a page
    // scrolled down by 500 gives left 40 and top 700.
    setOffsets({ left: left + x, top: top + y })
  }, [])
  // With a mouse, entering the button has already opened the popover, so a press then closes it.
  // Without a hovering pointer, the press is what toggles it.
  return (
    <View ref={container} style={{ width: 270, height: 130, alignItems: 'center', justifyContent: 'center' }}>
      <HoverPopoverTarget
        targetRef={target}
        onPointerEnter={() => setOpen(true)}
        onPointerLeave={() => setOpen(false)}
      >
        <IconButton
          appearance="link"
          icon={<InfoIcon width={24} height={24} />}
          labelMessage={messages.learnMore}
          aria-expanded={isOpen}
          onPress={() => setOpen(!isOpen)}
        />
      </HoverPopoverTarget>
      <Popover
        isOpen={isOpen}
        targetElement={target}
        position={position}
        offsetValues={offsets}
        width={100}
        height={50}
        persistPopover={setOpen}
      >
        <Caption message={messages.course} />
      </Popover>
    </View>
  )
}

/**
 * These are messages and not yet text. Their order matters, because `cells` matches its arguments
 * to them by position.
 */
const columns = [messages.testReadingDate, messages.meterStatusLabel]
/**
 * Keys each value by the translated text of its column: `cells('11/02', '')` gives the date under
 * the first heading and an empty string under the second. Pass one value per column, since the
 * assertion hides a missing one from the compiler and surplus ones are dropped. Columns whose
 * translations are equal would share a key, and the later value would win.
 */
const cells = (...values: string[]) =>
  Object.fromEntries(columns.map((column, index) => [intlFormatMessage(column), values[index]!]))

/**
 * A function and not a constant, so the texts are translated when a sample renders and not while
 * the module is loading. The rows differ on purpose: one with `moreInfo`, one with an empty cell,
 * and one with a `titleCell`. That last row still needs its `title`, because the edit handler of
 * the editable table reads it.
 */
const symptomRows = () => [
  {
    title: intlFormatMessage(messages.headache),
    description: intlFormatMessage(messages.supplyShipmentsInfo),
    moreInfo: { text: messages.glucoseFastingDescription, popoverWidth: 160, popoverLeft: -60 },
    columnCells: cells('03/14', intlFormatMessage(messages.yes)),
  },
  {
    title: intlFormatMessage(messages.symptomCrampsTwitching),
    description: 'Twice a week',
    columnCells: cells('11/02', ''),
  },
  {
    title: intlFormatMessage(messages.symptomFainting),
    titleCell: <Caption message={messages.optional} />,
    columnCells: cells('10/30', '—'),
  },
]

export const menus: Page = {
  title: 'Menus and tables for staff',
  samples: {
    'ButtonDropdownMenu: the button opens it': () => (
      <Kept start="">
        {(chosen, choose) => (
          <>
            <ButtonDropdownMenu
              trigger={{ labelMessage: messages.add }}
              options={DOCUMENTS}
              onSelect={({ label }) => choose(label)}
            />
            <Body>{chosen}</Body>
          </>
        )}
      </Kept>
    ),
    'DropdownMenu with each MenuOption, open': () => (
      <Kept start={true}>
        {(isOpen, setOpen) => (
          <View style={{ minHeight: 180 }}>
            <Button labelMessage={messages.more} aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} />
            <DropdownMenu isMenuVisible={isOpen} setIsMenuVisible={setOpen} styleOptions={{ width: 240 }}>
              {DOCUMENTS.map((document, index) => (
                <MenuOption
                  key={document.id}
                  value={document}
                  onSelect={() => setOpen(false)}
                  isLast={index === DOCUMENTS.length - 1}
                />
              ))}
            </DropdownMenu>
          </View>
        )}
      </Kept>
    ),
    'Popover with its HoverPopoverTarget, on each side': () =>
      Object.values(RelativePosition).map(position => <PopoverBeside key={position} position={position} />),
    'Tooltip: opens under a pointer and by the focus, to the right, centred, and to the left': () => (
      <View style={{ flexDirection: 'row', justifyContent: 'space-between', width: '100%', padding: 8 }}>
        {([PopoverPosition.Left, PopoverPosition.Center, PopoverPosition.Right] as const).map(position => (
          <Tooltip
            key={position}
            popoverPosition={position}
            popoverWidth={180}
            popoverContent={messages.glucoseFastingDescription}
          />
        ))}
      </View>
    ),
    'Tooltip that a press opens, with its own content': () => (
      <View style={{ padding: 8 }}>
        <Tooltip
          hoverable={false}
          popoverPosition={PopoverPosition.Left}
          popoverWidth={200}
          popoverColor="white"
          popoverShadow={{ boxShadow: '0 2px 12px rgba(0, 0, 0, 0.3)' }}
          popoverContent={<Body message={messages.glucoseFastingDescription} />}
          trigger={{ content: <InfoIcon width={24} height={24} />, width: 24, height: 24 }}
        />
      </View>
    ),
    'SectionTable, editable': () => (
      <Kept start="">
        {(chosen, choose) => (
          <>
            <SectionTable
              isEditable
              title={messages.symptoms}
              columns={columns}
              rows={symptomRows()}
              onEditMenuButtonClick={({ label }, { title }, index) =>
                choose(`${index + 1}. ${title}: ${intlFormatMessage(label)}`)
              }
            />
            <Body>{chosen}</Body>
          </>
        )}
      </Kept>
    ),
    'SectionTable without a menu, and without rows': () => (
      <>
        <SectionTable
          title={messages.symptoms}
          columns={columns}
          rows={symptomRows()}
          titleCellWidthPercentage={40}
        />
        <SectionTable title={messages.symptoms} columns={columns} />
      </>
    ),
  },
}
