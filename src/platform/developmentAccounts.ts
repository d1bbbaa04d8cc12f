import { developmentServer } from './developmentServer'
import { askOnPage } from './pageDialog'

/** Somebody who can be signed in without a password where no outside service is at hand. */
export interface DevelopmentAccount {
  username: string
  about: string
  email: string
  microsoftId: string
  identityToken: string
}

export async function developmentAccounts(): Promise<DevelopmentAccount[]> {
  const reply = await fetch(`${developmentServer()}development/accounts`)
  return (await reply.json()).data
}

/** Lets a person or a test choose who signs in; null when nobody does. */
export async function chooseAccount(title: string): Promise<DevelopmentAccount | null> {
  const accounts = await developmentAccounts()
  const buttons = accounts.map((account) => ({ text: account.username, value: account }))
  return askOnPage({ title, message: '', buttons: [...buttons, { text: '✕', value: null }] })
}
