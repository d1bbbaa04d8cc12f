import { randomUUID } from 'node:crypto'
import { setTimeout as sleep } from 'node:timers/promises'

import { PASSWORD } from '../server/people'
import type { View } from './createRenderer'
import { Device } from './Device'
import { runRelease } from './runRelease'

type Name = string | RegExp

const isModal = ({ name }: View) => /ModalHostView$/.test(name)
const isField = ({ name }: View) => /TextInput/.test(name)
const isSwitch = ({ name }: View) => /Switch$/.test(name)

/** These views and all within them, but for what is hidden or lies below the scene on top. */
function seen(views: View[]): View[] {
  return views
    .filter(({ props }) => props.display !== 'none' && props.visible !== false)
    .flatMap((view) => [view, ...seen(view.name === 'RNSScreenStack' ? view.children.slice(-1) : view.children)])
}

/** Icons are letters of a font of their own. */
const ICONS = /[\uE000-\uF8FF]/g

function textOf({ name, props, children }: View): string {
  if (props.text !== undefined) return props.text.replace(ICONS, '')
  return children.map(textOf).join(/Text$/.test(name) ? '' : ' ')
}

/** Whether the user, or a test, knows the view by that name. */
function isNamed(view: View, name: Name): boolean {
  const { accessibilityLabel = textOf(view), testID = '', placeholder = '' } = view.props
  const names = [accessibilityLabel.trim(), testID, placeholder]
  return names.some((text) => (typeof name === 'string' ? text === name : name.test(text)))
}

/** A phone on which the application was just installed: what its user sees there, and what they do. */
export class Phone {
  readonly device: Device
  private application?: Awaited<ReturnType<typeof runRelease>>

  constructor(
    readonly platform: Device['platform'],
    private readonly address: string,
  ) {
    this.device = new Device(platform)
  }

  /** Starts the application; ends it first when it is running. What the phone keeps is still there. */
  async start() {
    this.end()
    this.application = await runRelease(this.device, this.address)
  }

  end() {
    this.application?.end()
    this.device.alerts = []
    this.device.calls = []
  }

  // ---- What the user sees

  private drawn = () => this.application?.views() ?? []
  private modal = () => seen(this.drawn()).findLast(isModal)

  /** All views of the modal on top, else of the scene on top. */
  private views = () => seen(this.modal()?.children ?? this.drawn())

  /** All that can be read. */
  private text() {
    const texts = this.views()
      .filter(({ children }) => children.length === 0)
      .map(textOf)
    return [...this.device.alerts.map(({ text }) => text), ...texts].filter(Boolean).join(' · ')
  }

  /** Yields what `look` finds as soon as it finds something. */
  private async until<Found>(look: () => Found | undefined, missing: string): Promise<Found> {
    for (const end = Date.now() + 20_000; Date.now() < end; await sleep(50)) {
      const found = look()
      if (found) return found
    }
    const reason = this.device.takeErrors() || this.device.tellNative()
    throw new Error(`${missing}. The phone shows: ${this.text()}\n${reason}`)
  }

  async see(text: string) {
    await this.until(() => this.text().includes(text) || undefined, `Nobody can read "${text}"`)
  }

  /** The native view of that name, such as that of web pages. */
  native = (name: string) => this.until(() => this.views().find((view) => view.name === name), `There is no ${name}`)

  /** Waits until the application has called native code, such as "ExpoSharing.shareAsync", with such a text. */
  async called(name: string, given = '') {
    const isMeant = (call: string) => call.startsWith(name) && call.includes(given)
    await this.until(() => this.device.calls.find(isMeant), `Nothing has called ${name} ${given}`)
  }

  /** Waits until no answer is on its way, and nothing fades any more. */
  private async settle() {
    for (let tries = 0, quiet = 0; quiet < 3 && tries < 300; tries++) {
      await sleep(20)
      quiet = this.application?.isBusy() ? 0 : quiet + 1
    }
  }

  // ---- What the user does

  /** Presses buttons and switches one after the other. While the phone shows an alert of its own, only its buttons. */
  async press(...names: Name[]) {
    for (const name of names) {
      const press = await this.until(() => this.findButton(name), `There is no ${name} to press`)
      await press()
      await this.settle()
    }
  }

  private findButton(name: Name): (() => unknown) | undefined {
    const alert = this.device.alerts.at(-1)
    const answer = alert?.buttons[String(name)]
    if (answer)
      return () => {
        this.device.alerts.pop()
        answer()
      }
    if (alert) return
    const button = this.views().findLast((view) => (view.props.onClick || isSwitch(view)) && isNamed(view, name))
    if (button && isSwitch(button)) return () => this.application?.send(button, 'topChange', { value: true })
    return button && (() => this.touch(button))
  }

  private async touch(view: View) {
    const finger = { identifier: 0, target: view.tag, pageX: 5, pageY: 5, timestamp: performance.now() }
    this.application?.send(view, 'topTouchStart', { ...finger, touches: [finger], changedTouches: [finger] })
    await sleep(50)
    this.application?.send(view, 'topTouchEnd', { ...finger, touches: [], changedTouches: [finger] })
  }

  async type(name: Name, text: string) {
    const findField = () => {
      if (this.device.alerts.length === 0) return this.views().findLast((view) => isField(view) && isNamed(view, name))
    }
    const field = await this.until(findField, `There is no field ${name}`)
    this.application?.send(field, 'topChange', { text, eventCount: 1 })
    await this.settle()
  }

  async signIn(username: string) {
    await this.type('login_username_input', username)
    await this.type('login_password_input', PASSWORD)
    await this.press('login_submit_button')
    await this.see('Home')
  }

  /** The same where the application still knows who was there last. */
  async signInAgain() {
    await this.type('relogin_password_input', PASSWORD)
    await this.press('relogin_submit_button')
  }

  /** Opens a scene by its key, above the main screen. */
  async open(scene: string, props: object = {}) {
    this.application?.openMainScene()
    await this.settle()
    this.application?.openScene(scene, props)
    await this.settle()
  }

  // ---- What happens to the phone

  private async tell(event: string, payload?: object) {
    this.device.tell(event, payload)
    await this.settle()
  }

  /** Android's back button. An alert takes no notice of it. */
  async back() {
    if (this.device.alerts.length) return
    const modal = this.modal()
    if (!modal) return this.tell('hardwareBackPress')
    this.application?.send(modal, 'topRequestClose')
    await this.settle()
  }

  /** The user goes to another application, and comes back after so many minutes. Something may happen meanwhile. */
  async leave(minutes: number, meanwhile = () => {}) {
    this.device.show(false)
    meanwhile()
    await this.settle()
    this.device.ahead = minutes * 60_000
    this.device.show(true)
    await this.settle()
    // The development server has stayed in the present.
    this.device.ahead = 0
  }

  async connect(isOnline: boolean) {
    this.device.isOffline = !isOnline
    await this.tell('netInfo.networkStatusDidChange', { type: 'wifi', isConnected: isOnline, details: {} })
  }

  /** The user taps a push message about such a place, as "leave/3/504"; by it the application starts unless it runs. */
  async tapMessage(place: string, { isClosed = false } = {}) {
    const data = { url: `tavloapp://${place}`, info: '{}' }
    const request = {
      android: { trigger: { type: 'push' }, content: { data } },
      ios: { trigger: { type: 'push', payload: data }, content: { data: null } },
    }[this.platform]
    const response = { notification: { request: { identifier: randomUUID(), ...request } } }
    if (isClosed) {
      this.device.tapped = response
      await this.start()
    } else this.application?.openMessage(response)
    await this.settle()
  }

  /** The page in the web view tells the application something. */
  async hear(message: object) {
    const page = await this.native('RNCWebView')
    this.application?.send(page, 'topMessage', { data: JSON.stringify(message), url: page.props.newSource?.uri })
    await this.settle()
  }
}
