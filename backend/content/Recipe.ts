import type { Quantity, RecipeIngredient, Unit } from '@zelto/wire/content'
import type { SamplePicture } from '../server/pictures'

/** A recipe of the programme, in one language. The amounts are for one serving. */
export interface Recipe {
  slug: string
  title: string
  preview: string
  picture?: SamplePicture
  /** In minutes. */
  prepTime?: number
  totalTime: number
  servings: number
  servingSize: Quantity
  /** In grams. */
  carbohydrates: number
  fiber?: number
  protein: number
  fat: number
  calories: number
  notes?: string
  ingredients: RecipeIngredient[]
  instructions: string[]
}

export const GRAM: Unit = { label: 'gram', labelPlural: 'grams', abbreviation: 'g' }
export const grams = (amount: number): Quantity => ({ amount, unit: GRAM })
export const minutes = (amount: number): Quantity => ({ amount, unit: { label: 'min' } })
