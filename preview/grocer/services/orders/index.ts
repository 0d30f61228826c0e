import { history } from './history'
import { tracking } from './tracking'

export { orderActions, orderBanners, reviews, survey } from './tracking'

/** Orders from the moment they are placed. */
export const postOrder = { ...history, ...tracking }
