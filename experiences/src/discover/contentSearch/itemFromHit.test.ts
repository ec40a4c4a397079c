/*
 * Runs `itemFromHit` on a table of hits. `toMatchObject` compares only the fields that a row
 * names, so a row can leave out what it doesn't test.
 */
import { type ContentSearchHit } from '@zelto/wire/contentSearch'
import { itemFromHit } from './itemFromHit'

const recipe: ContentSearchHit = {
  objectID: 'a',
  _type: 'recipe',
  name: 'Soup',
  hero_image: { image_url: '' },
  nutrition_facts: { protein: { amount: 12 }, carbohydrates: { amount: 3.5 }, serving_count: 4 },
}

// The first row expects "1 serving" although the recipe has a `serving_count` of 4. In the second,
// an amount of 0 is still shown, as "0 g", but null gives an empty text.
test.each([
  [recipe, { title: 'Soup', heroImage: '', protein: '12 g', carbs: '3.5 g', servingSize: '1 serving' }],
  [
    { ...recipe, nutrition_facts: { protein: { amount: 0 }, carbohydrates: { amount: null } } },
    { protein: '0 g', carbs: '', servingSize: '1 serving' },
  ],
  [
    { ...recipe, nutrition_facts: null },
    { protein: '', carbs: '', servingSize: '' },
  ],
  [
    {
      objectID: 'b',
      _type: 'video',
      title: 'Soups',
      hero_image: { image_url: 'https://pictures.example/a.png?v=2' },
      time_to_complete: { amount: 3, unit: { label: 'minute' } },
    },
    { heroImage: 'https://pictures.example/a.png?v=2&w=200', timeToComplete: '3 minutes', servingSize: '' },
  ],
] as [ContentSearchHit, object][])('%j', (hit, item) => expect(itemFromHit(hit)).toMatchObject(item))
