/*
 * Asks customers about their taste and answers a submission with a reward picture. Both routes
 * return fixed content, so what was submitted has no effect on later answers.
 */
import { posterUrl } from '../pictures/picture'
import type { Poster } from '../pictures/posters'
import type { Routes } from '../types'

/**
 * The displayOrder carries the sequence, not the place in the list: frequency is listed first
 * below but has 3. The id also picks the poster. Values are the labels in capitals with spaces
 * kept, so Curry cut becomes CURRY CUT.
 */
const question = (
  id: Poster,
  displayOrder: number,
  displayText: string,
  itemType: string,
  labels: string[],
) => ({
  id,
  displayOrder,
  displayText,
  itemType,
  media: { url: posterUrl(id) },
  options: labels.map((label) => ({ value: label.toUpperCase(), label })),
})

/** What customers are asked about their taste, over the host app's home page. */
export const questionnaire: Routes = {
  'GET /v2/homepage/bottom-sheet': () => ({
    widgetData: {
      id: 'meat preference',
      items: [
        question('frequency', 3, 'How often do you cook it?', 'SINGLE_CHOICE', ['Daily', 'Weekly', 'Rarely']),
        question('meats', 1, 'What do you like to eat?', 'MULTIPLE_CHOICE', [
          'Chicken',
          'Mutton',
          'Fish',
          'Prawns',
          'Eggs',
          'Cold cuts',
        ]),
        question('cut', 2, 'And how do you like it cut?', 'SINGLE_CHOICE', [
          'Curry cut',
          'Boneless',
          'Whole',
          'Mince',
        ]),
      ],
    },
  }),
  'POST /v2/questionnaire/:id/submit-response': () => ({
    widget: { widgetData: { media: [{ url: posterUrl('reward') }] } },
  }),
}
