/*
 * Fills a page with samples of tags and of a table that sorts. The samples that need hooks, Tags
 * and People, are components of their own, so that their state belongs to them and outlasts a new
 * call of the sample function. In People, a press on a heading goes to updateSort, and the hook
 * then returns the rows in their new order. The data are constants outside the components.
 */
import { messages } from '@zelto/translations/messages'
import { Portal } from '@zelto/ui-kit/components/Portal'
import { Pressable } from '@zelto/ui-kit/components/Pressable'
import { applyZebraStriping } from '@zelto/ui-kit/components/table/applyZebraStriping'
import { Table } from '@zelto/ui-kit/components/table/Table'
import { useSortableTable } from '@zelto/ui-kit/components/table/useSortableTable'
import { StaticTag } from '@zelto/ui-kit/components/tag/StaticTag'
import { InteractiveTagList, StaticTagList } from '@zelto/ui-kit/components/tag/tagLists'
import { useInteractiveTagList } from '@zelto/ui-kit/components/tag/useInteractiveTagList'
import { BodyText } from '@zelto/ui-kit/components/text/Text'
import { Tooltip } from '@zelto/ui-kit/components/tooltip/Tooltip'
import { Box, Flex } from '@zelto/ui-kit/core/layout'
import { numberComparators, stringComparators } from '@zelto/ui-kit/hooks/comparators'
import { type Page } from '../Page'

/**
 * The even indexes start active: the first and third tag are on, the second and fourth off. The
 * text is also the id, so two tags must not have the same text.
 */
const TAGS = ['Verduras', 'Sin gluten', 'Recetas rápidas para toda la familia', 'Cena'].map(
  (text, index) => ({ id: text, text, isActive: index % 2 === 0 }),
)

const Tags = () => <InteractiveTagList tags={useInteractiveTagList(TAGS)} />

/**
 * The rows are chosen to tell comparators apart. By plain character codes Ángel would come after
 * Zoila, and as texts the weights would run 140, 182, 96.
 */
const PEOPLE = [
  { name: 'Zoila Ruiz', weight: 182 },
  { name: 'Ángel Fernández de Córdoba', weight: 96 },
  { name: 'Dolores Huerta', weight: 140 },
]
/**
 * "as const" keeps the keys as 'name' and 'weight' and not string, so they can be checked against
 * the keys of sorts.
 */
const COLUMNS = [
  ['name', messages.name],
  ['weight', messages.weight],
] as const

const People = () => {
  // Each key of sorts is a field of the rows and a key in COLUMNS. A new column needs its entry in
  // all three places.
  const { sortedData, updateSort, SortIcon } = useSortableTable({
    data: PEOPLE,
    initialSortedBy: 'name',
    sorts: { name: stringComparators, weight: numberComparators },
  })
  // Stripes follow the index after sorting, so they still alternate in any order. The key is the
  // name, so a row keeps its identity when it moves, and names have to be unique.
  return (
    <Box width="100%">
      <Flex justify="space-between" padding={1}>
        {COLUMNS.map(([key, label]) => (
          <Pressable key={key} onPress={() => updateSort(key)}>
            <Flex align="center" gap={0.5}>
              <BodyText weight="bold" text={label} />
              <SortIcon sortKey={key} />
            </Flex>
          </Pressable>
        ))}
      </Flex>
      {sortedData.map(({ name, weight }, index) => (
        <Flex
          key={name}
          justify="space-between"
          gap={1}
          padding={1}
          backgroundColor={applyZebraStriping(index) === 'zebra' ? 'gray100' : 'white'}
        >
          <Box maxWidth="70%">
            <BodyText text={name} />
          </Box>
          <BodyText text={String(weight)} />
        </Flex>
      ))}
    </Box>
  )
}

export const kitTables: Page = {
  title: 'Kit: tags and tables',
  samples: {
    'InteractiveTagList: a press switches a tag on and off': () => <Tags />,
    'StaticTag, alone and in a list': () => (
      <>
        <StaticTag text="Desayuno" />
        <StaticTagList tags={TAGS} />
      </>
    ),
    'useSortableTable: a press on a heading sorts the rows': () => <People />,
    'Table, Tooltip and Portal only say that they are not there': () => (
      <>
        <Table />
        <Tooltip />
        <Portal />
      </>
    ),
  },
}
