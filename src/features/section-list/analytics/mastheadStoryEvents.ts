/*
 * Sends two click-stream events about a story video through one helper, which fills in the shared
 * fields and lets an event's own fields replace them.
 */
import { EventType, sendUserEvent } from '@/framework/click-stream/clickStream'

const story = 'freshnesscheckstory'

const send = (eventType: EventType, fields: object) =>
  sendUserEvent({ eventType, clickName: 'redirect', source: 'listingpage', ...fields })

/** The video that shows how fresh a fish is. */
export const mastheadStoryEvents = {
  viewed: (productName: string) => send(EventType.PAGE_VIEWED, { pageName: story, sourceInfo: productName }),

  pillPressed: () =>
    send(EventType.CLICKED, { pageName: 'listingpage', cName: story, sourceInfo: 'masthead' }),
}
