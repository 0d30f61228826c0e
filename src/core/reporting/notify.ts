import { reporter } from './reporter'

/** Reports an error that the caller has caught and carries on from. */
export const notify = (error: unknown) => reporter.notify(error)
