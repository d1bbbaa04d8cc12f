/*
 * Runs draftStore against an SQLite database that already holds drafts at version 14. The one test
 * goes through upgrading, listing by owner, saving and removing on the same database, so each step
 * builds on what the earlier ones left. The stored rows differ in kind and owner, which lets a
 * listing show both what is found and what stays out.
 */
import initSqlJs from 'sql.js'

import { asPhoneDatabase } from '../platform/asPhoneDatabase'
import { database, upgrade } from '../platform/database'
import { type DraftOwner, draftStore } from './draftStore'
import { managerDetails } from './ManagerDetails'

// A real database in place of the phone's, which holds what the first release has stored.
let mockFile: Promise<object>
// openDatabaseAsync reads mockFile only when called, so the test must assign it before it first
// asks for the database.
jest.mock('expo-sqlite', () => ({ openDatabaseAsync: () => mockFile }))

const FIRST_RELEASE = `
  CREATE TABLE drafts (
    kind TEXT NOT NULL, id INTEGER NOT NULL, created_by TEXT NOT NULL, user_id TEXT NOT NULL, created_at TEXT NOT NULL,
    content TEXT NOT NULL, attachments TEXT NOT NULL, PRIMARY KEY (kind, id)
  );
  INSERT INTO drafts VALUES
    ('LeaveSchema', 1, 'Mei', 'Mei', '2024-03-05', '{"description":"Own"}', '[{"name":"a.jpg","uri":"blob:gone"}]'),
    ('LeaveSchema', 2, 'mei', 'rahim@tavlo.example', '2024-03-05', '{"description":"For Rahim","may_be_sent":true}', '[]'),
    ('copy of LeaveSchema', 2, 'mei', 'rahim@tavlo.example', '2024-03-05', '{"may_be_sent":true}', '[]'),
    ('LeaveSchema', 3, 'aina', 'aina', '2024-03-05', '{"description":"Of another"}', '[]'),
    ('TravelSchema', 4, 'mei', 'mei', '2024-03-05', '{"description":"A journey"}', '[]');
  PRAGMA user_version = 14;
`

const aina = { person: { id: 3, username: 'aina' } }
/** However she signs in. */
const mei = { person: { id: 5, username: 'MEI' } }
/**
 * The same id 5 under another username, which should find the same drafts.
 */
const byAddress = { person: { id: 5, username: 'mei@tavlo.example' } }
const rahim = managerDetails({ email: 'Rahim@Tavlo.example' })

it('finds the drafts of an earlier release, also once there is more to store', async () => {
  const file = new (await initSqlJs()).Database()
  file.exec(FIRST_RELEASE)
  mockFile = Promise.resolve(asPhoneDatabase(file))
  const drafts = draftStore<{ description: string }>('LeaveSchema')
  const listed = async (owner: DraftOwner) => (await drafts.list(owner)).map(({ description }) => description)

  const favourites = [15, 'CREATE TABLE favourites (name TEXT)'] satisfies [number, string]
  // The drafts must survive the step numbered 14, as the listings below need them. Creating
  // favourites twice would fail on the existing table, so the second call shows that a finished
  // step is skipped.
  await upgrade(await database(), [[14, 'DROP TABLE drafts'], favourites])
  await upgrade(await database(), [favourites])
  await upgrade(await database())
  // sql.js gives no result for a select without rows, so only the version remains.
  expect(file.exec('SELECT * FROM favourites; PRAGMA user_version')).toMatchObject([{ values: [[16]] }])

  // The letter case of a user name is that of the last sign-in.
  expect(await listed(mei)).toEqual(['Own'])
  expect(await listed(byAddress)).toEqual(['Own'])
  expect(await listed({ ...byAddress, manager: rahim })).toEqual(['For Rahim'])
  expect(await listed(aina)).toEqual(['Of another'])
  // The number of one person may be the name of another.
  expect(await listed({ person: { id: 9, username: '5' } })).toEqual([])
  // Draft 2 was stored with may_be_sent, draft 1 without it.
  expect([await drafts.mayBeSent(1), await drafts.mayBeSent(2)]).toEqual([false, true])
  expect(await drafts.attachmentsOf(1)).toEqual([{ name: 'a.jpg', uri: '' }])

  const save = (id: number, owner: DraftOwner, description: string) =>
    drafts.save({ id, owner, content: { description } })
  const forManager = { ...mei, manager: managerDetails({ employment_info_id: 7 }) }
  await save(6, forManager, 'New')
  expect(await listed(forManager)).toEqual(['New'])
  expect(await listed(mei)).toEqual(['Own'])

  await save(1, mei, 'Longer')
  expect(await listed(mei)).toEqual(['Longer'])
  // It was deleted while its form lay open below.
  await drafts.remove(1)
  // Saving an id that is gone stores it anew.
  await save(1, mei, 'Longer still')
  expect(await listed(mei)).toEqual(['Longer still'])
})
