/*
 * Fills a page with samples of controls that open a list, from five options up to 2,000. The
 * option lists are built once, outside the components, and shared by many samples. Sample puts
 * fields into a form, requires a value for each name it starts with and prints the held values
 * live. Controls outside a form get their state from Kept or from a small component such as
 * Person, Results or Spoken, which also prints the outcome beneath the control or feeds it back.
 */
import { SubmitButton } from '@zelto/components/buttons/SubmitButton'
import { AutoComplete } from '@zelto/components/comboBox/AutoComplete'
import { ComboBox } from '@zelto/components/comboBox/ComboBox'
import { ComboBoxField } from '@zelto/components/comboBox/ComboBoxField'
import { Option as ComboBoxOption } from '@zelto/components/comboBox/Option'
import { BasicDropdown } from '@zelto/components/dropdowns/BasicDropdown'
import {
  BasicDropdownField,
  CreatableDropdownField,
  DropdownSelectField,
  LabeledBasicDropdown,
  LabeledBasicDropdownField,
  LabeledCreatableDropdownField,
  LabeledDropdownSelect,
  LabeledDropdownSelectField,
} from '@zelto/components/dropdowns/dropdownFields'
import { SearchInput } from '@zelto/components/dropdowns/SearchInput'
import { Form } from '@zelto/components/forms/Form'
import { MultiSelect } from '@zelto/components/multiSelect/MultiSelect'
import { type MultiSelectItem } from '@zelto/components/multiSelect/selection'
import { Status } from '@zelto/components/search/BinaryFilter'
import { GenericFilterBar } from '@zelto/components/search/GenericFilterBar'
import { SearchBox, SearchResult } from '@zelto/components/search/SearchBox'
import { Body } from '@zelto/components/text/textFamily'
import { useMessageText } from '@zelto/components/text/useMessageText'
import { messages } from '@zelto/translations/messages'
import { Typeahead } from '@zelto/ui-kit/components/typeahead/Typeahead'
import { useStaticTypeahead } from '@zelto/ui-kit/components/typeahead/useStaticTypeahead'
import { type ReactNode, useState } from 'react'
import { useWatch } from 'react-hook-form'
import { Kept } from '../Kept'
import { type Page } from '../Page'
import { messageOptions, optionsNamed } from '../sampleOptions'

const { jr, sr, suffixOne, suffixTwo, suffixThree, female, male, other } = messages
/**
 * Has five entries, against six in languages. The first sample's heading states both numbers, so
 * adding an entry to either list makes it untrue. The ComboBoxField sample at the end reuses the
 * values as its options.
 */
const suffixes = messageOptions([jr, sr, suffixOne, suffixTwo, suffixThree])
const genders = messageOptions([female, male, other])

/**
 * Positions matter here: LANGUAGES[2], the very long entry, is the initial value of a dropdown,
 * and several takes the entries 1 to 3. Adding a language near the top shifts both. The names also
 * serve as keys, so they must be unique.
 */
const LANGUAGES = [
  'English',
  'Español',
  'Lengua de señas mexicana, con intérprete en persona o por videollamada durante la consulta',
  'Mixteco de la Costa Chica de Guerrero y Oaxaca',
  'Náhuatl',
  'Tiếng Việt',
]
const languages = optionsNamed(LANGUAGES)

/**
 * The names are separated by a bar because some of them contain spaces. Ten given, ten middle and
 * ten last names with two cities make 10 × 10 × 10 × 2 = 2,000 people.
 */
const GIVEN = 'Ana Beatriz|Carlos|Esperanza|José Luis|María de los Ángeles|Ofelia|Pedro|Ramón|Teresa|Ximena'
const MIDDLE = 'Aguirre|Benavides|Castañeda|Echeverría|Fernández de Córdoba|Núñez|Ortiz|Peña|Quiñones|Zúñiga'
const LAST = 'de la Cruz|García|Hernández|Ibarra|López|Montes de Oca|Pérez|Rivera|Sánchez|Villaseñor'
/**
 * The city changes fastest, so the first two people are Ana Beatriz Aguirre de la Cruz in El Paso
 * and the same name in Reno. Without the city those two would be equal.
 */
const CITIES = ['El Paso', 'Reno']

/** 2,000 names. */
const people = optionsNamed(
  GIVEN.split('|').flatMap(given =>
    MIDDLE.split('|').flatMap(middle =>
      LAST.split('|').flatMap(last => CITIES.map(city => `${given} ${middle} ${last}, ${city}`)),
    ),
  ),
)

/**
 * useWatch without arguments reads all values from the form context and renders again when one
 * changes. It therefore works only beneath a form, which is why Sample places it inside.
 */
const Held = () => <Body testID="held">{JSON.stringify(useWatch())}</Body>

/**
 * The keys of values decide what is required, so a field whose name is missing there is never
 * checked. With an empty name, an empty language and the gender 'female', the first two get
 * 'Required' and the gender gets undefined. The test is for truthiness, so a value of 0 would
 * count as missing.
 */
const Sample = ({ values, children }: { values: Record<string, unknown>; children: ReactNode }) => (
  <Form
    initialValues={values}
    validate={held =>
      Object.fromEntries(Object.keys(values).map(name => [name, held[name] ? undefined : 'Required']))
    }
    onSubmit={() => {}}
    style={{ gap: 16, width: '100%' }}
  >
    {children}
    <SubmitButton labelMessage={messages.submit} />
    <Held />
  </Form>
)

/**
 * Each given name covers 10 × 10 × 2 = 200 entries, so the first 600 are the people called Ana
 * Beatriz, Carlos and Esperanza. AutoComplete gets the bare values, not option objects.
 */
const names = people.slice(0, 600).map(({ value }) => value)

const Person = () => {
  // A match may carry a number as its value, so the state allows both. The field gets it as text,
  // while the JSON below shows which of the two it is, by the quotes.
  const [value, setValue] = useState<string | number>('')
  // The hook's two handlers are taken out of the rest because each is wrapped below: the wrapper
  // calls the hook's handler and then sets this component's own value. The remaining props go to
  // Typeahead as they are.
  const { onValueChange, onSelectMatch, ...typeahead } = useStaticTypeahead(people)
  return (
    <>
      <Typeahead
        {...typeahead}
        label={messages.name}
        value={String(value)}
        onValueChange={text => {
          onValueChange(text)
          // Typing replaces a value chosen before, so the state may hold a text that matches
          // nobody.
          setValue(text)
        }}
        onSelectMatch={match => {
          onSelectMatch(match)
          // From here on the field shows the value of the match and no longer the typed text.
          setValue(match.value)
        }}
      />
      <Body>{JSON.stringify(value)}</Body>
    </>
  )
}

const Results = () => {
  // What stands in the field changes with each key, while the search below uses only what was
  // submitted.
  const [text, setText] = useState('')
  // Undefined means that no search is running and hides the results. An empty text is a real
  // search: each name includes it, so all six languages appear. The comparison heeds upper and
  // lower case: "Mix" finds one language, "mix" finds none.
  const [searched, setSearched] = useState<string>()
  return (
    <SearchBox
      labelMessage={messages.patientProfileLanguage}
      placeholderMessage={messages.patientProfileLanguageSearch}
      value={text}
      onChangeText={setText}
      onSubmitText={setSearched}
      showSearchResults={searched !== undefined}
      onSelectResult={language => {
        // The chosen language is written to the field first as text, since the result's value need
        // not be typed as a string.
        setText(String(language))
        // Going back to undefined closes the results. An empty text would leave them open with the
        // full list.
        setSearched(undefined)
      }}
    >
      {LANGUAGES.filter(language => language.includes(searched ?? '')).map(language => (
        <SearchResult key={language} value={language}>
          {language}
        </SearchResult>
      ))}
    </SearchBox>
  )
}

/**
 * The name is id and label at once, so joining the ids in Spoken gives readable names.
 */
const spoken = LANGUAGES.map(name => ({ id: name, labelMessage: name }))
/**
 * The end of slice is exclusive, so these are three items: Español, the sign language and Mixteco.
 * They are the same objects as in spoken.
 */
const several = spoken.slice(1, 4)

const Spoken = () => {
  // This is a copy for display only. It is not passed back to MultiSelect, so the control keeps
  // its own selection and reports each change here, where the new list replaces the old one.
  const [chosen, setChosen] = useState<MultiSelectItem[]>([])
  return (
    <>
      <MultiSelect
        listItems={spoken}
        onChange={setChosen}
        placeholderText={useMessageText(messages.patientProfileLanguageSearch)}
      />
      <Body testID="spoken">{chosen.map(({ id }) => id).join(', ')}</Body>
    </>
  )
}

/**
 * In the form without labels, the language starts as 'Mixteco de la Sierra', which is not among
 * the options, so the creatable field begins with a value of its own. In both form samples with
 * several fields, the keys of values equal the field names. They must stay equal, or a field would
 * go unchecked and a required name could never be filled.
 */
export const lists: Page = {
  title: 'Lists that open',
  samples: {
    'BasicDropdown: five options, and six with a search field': () => (
      <>
        <BasicDropdown options={suffixes} title={messages.suffix} placeholderMessage={messages.select} />
        <BasicDropdown
          options={languages}
          initialValue={LANGUAGES[2]}
          title={messages.patientProfileLanguage}
          placeholderMessage={messages.patientProfileLanguageSearch}
        />
      </>
    ),
    'With a label and an error': () => (
      <LabeledBasicDropdown
        options={genders}
        labelMessage={messages.gender}
        helperText={messages.optional}
        placeholderMessage={messages.select}
        errorText={messages.required}
      />
    ),
    "With the system's own list": () => (
      <LabeledDropdownSelect
        options={genders}
        labelMessage={messages.sexAtBirth}
        placeholderMessage={messages.select}
      />
    ),
    "In a form: with 2,000 options, creatable, and with the system's list": () => (
      <Sample values={{ name: '', language: '', gender: 'female' }}>
        <LabeledBasicDropdownField
          fieldName="name"
          searchable
          options={people}
          labelMessage={messages.name}
          placeholderMessage={messages.select}
        />
        <LabeledCreatableDropdownField
          fieldName="language"
          searchable
          options={languages}
          labelMessage={messages.patientProfileLanguage}
          placeholderMessage={messages.patientProfileLanguageSearch}
        />
        <LabeledDropdownSelectField
          fieldName="gender"
          options={genders}
          labelMessage={messages.gender}
          placeholderMessage={messages.select}
        />
      </Sample>
    ),
    'In a form, without labels': () => (
      <Sample values={{ suffix: '', language: 'Mixteco de la Sierra', gender: '' }}>
        <BasicDropdownField
          fieldName="suffix"
          options={suffixes}
          title={messages.suffix}
          placeholderMessage={messages.suffix}
        />
        <CreatableDropdownField
          fieldName="language"
          searchable
          options={languages}
          title={messages.patientProfileLanguage}
          placeholderMessage={messages.patientProfileLanguageSearch}
        />
        <DropdownSelectField fieldName="gender" options={genders} placeholderMessage={messages.gender} />
      </Sample>
    ),
    // Kept hands its current value and a setter to the function inside it. The field starts
    // filled, and cancelling empties it through that same setter.
    SearchInput: () => (
      <Kept start="Aguacate">
        {(text, setText) => (
          <SearchInput
            value={text}
            onChangeText={setText}
            placeholderMessage={messages.searchArticlesAndRecipes}
            showCancel
            onCancelPress={() => setText('')}
          />
        )}
      </Kept>
    ),
    'SearchBox: its results appear once it searches': () => (
      <>
        <Results />
        <SearchBox placeholderMessage={messages.city} value="Reno" editable={false} />
      </>
    ),
    // The start value repeats the one category whose status is Active. The two are set apart from
    // each other, so a change to the statuses needs the same change in start, or the text below is
    // wrong until the first press. After that, the ids reported by the bar replace the whole list.
    GenericFilterBar: () => (
      <Kept start={['glucose']}>
        {(active, setActive) => (
          <>
            <GenericFilterBar
              filterCategories={[
                { id: 'glucose', title: messages.glucose, status: Status.Active },
                { id: 'bloodPressure', title: messages.bloodPressure, status: Status.Inactive },
                { id: 'weight', title: messages.weight, status: Status.Disabled },
              ]}
              onFilterChange={categories => setActive(categories.map(({ id }) => id))}
            />
            <Body>{active.join(', ')}</Body>
          </>
        )}
      </Kept>
    ),
    'AutoComplete with 600 entries': () => (
      <Kept start="">
        {(name, setName) => (
          <AutoComplete data={names} value={name} onChangeText={setName} placeholderMessage={messages.name} />
        )}
      </Kept>
    ),
    'ComboBox: its options, and what it says without any': () => (
      <>
        <ComboBox labelMessage={messages.patientProfileLanguage} value="" expandOnFocus>
          {LANGUAGES.map(language => (
            <ComboBoxOption key={language} value={language}>
              {language}
            </ComboBoxOption>
          ))}
        </ComboBox>
        <ComboBox placeholderMessage={messages.city} value="Reno" />
        <ComboBox placeholderMessage={messages.city} value="Reno" editable={false} />
      </>
    ),
    'MultiSelect: empty, with several items, disabled': () => (
      <>
        <Spoken />
        <MultiSelect listItems={spoken} initialSelectedItems={several} onChange={() => {}} width="100%" />
        <MultiSelect listItems={spoken} initialSelectedItems={several} onChange={() => {}} disabled />
      </>
    ),
    'Typeahead of the kit, with 2,000 items': () => <Person />,
    'ComboBoxField, in a form': () => (
      <Sample values={{ plan: '' }}>
        <ComboBoxField name="plan" labelMessage={messages.state} placeholderMessage={messages.select}>
          {suffixes.map(({ value }) => (
            <ComboBoxOption key={value} value={value}>
              {value}
            </ComboBoxOption>
          ))}
        </ComboBoxField>
      </Sample>
    ),
  },
}
