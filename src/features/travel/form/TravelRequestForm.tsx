/*
 * Holds the state of a travel request and leads it from entry to a draft or a submission.
 * `useTravelForm` owns the entered values, and the fields below change them through its functions.
 * Sending works on `sentLegs`, which are derived from the form, whereas a draft stores the form as
 * entered. `earlier` decides whether drafts are kept, which fields show and whether anything is
 * sent at all.
 */
import { useRef } from 'react'
import { ScrollView, StyleSheet } from 'react-native'

import { travelActionExecute } from '../../../actions/travel'
import { useCall } from '../../../api/useCall'
import { firebaseLogEvent } from '../../../platform/analytics'
import { open, useScene } from '../../../platform/navigation'
import { catchSecondTap } from '../../../platform/taps'
import { OnBehalfBanner } from '../../../requests/OnBehalfBanner'
import { managerQuery } from '../../../requests/ManagerDetails'
import { requestContext } from '../../../requests/RequestListContext'
import { useDraft } from '../../../requests/useDraft'
import { useDraftSaving } from '../../../requests/useDraftSaving'
import { useSubmission } from '../../../requests/useSubmission'
import { t } from '../../../texts/translator'
import { type BarButton, BottomButtonBar } from '../../../ui/BottomButtonBar'
import { confirm, notify } from '../../../ui/dialogs'
import { ScreenLayout } from '../../../ui/ScreenLayout'
import { useGuardedBack } from '../../../ui/useGuardedBack'
import type { TravelSettings } from '../TravelSettings'
import { invalidLegs, withFittingReturn } from './dateFaults'
import { formEvents } from './formEvents'
import { initialForm } from './initialForm'
import { LegForm } from './LegForm'
import { RequestFields } from './RequestFields'
import { travelBody, withOfficialDays } from './travelBody'
import { travelDrafts } from './travelDrafts'
import { hasReturn, type TravelFormProps } from './TravelFormProps'
import { useTravelForm } from './useTravelForm'

/**
 * Only disables the button that adds a leg; legs that come in with `entered` aren't cut to this
 * number.
 */
const MOST_LEGS = 5
/** Milliseconds after which a new leg has its place. */
const LAYOUT_TIME = 100

interface Props extends TravelFormProps {
  /**
   * Required here, unlike in `TravelFormProps`: the initial form and the choices are built from
   * them.
   */
  settings: TravelSettings
}

export function TravelRequestForm({ travel_type, travel_request_type, settings, ...props }: Props) {
  const { entered, begun, travelRequestId, earlier } = props
  const manager = travel_request_type.manager_details
  const scene = useScene()
  const { busy, call, track } = useCall()
  const submit = useSubmission(track)
  const save = useDraftSaving(() => import('./TravelDraftListContainer'))
  const scroll = useRef<ScrollView>(null)
  const { form, isChanged, change, addLeg, changeLeg, deleteLeg, toggleLeg } = useTravelForm(() =>
    initialForm(travel_type, settings, entered),
  )
  const { travel_legs: legs } = form
  // Where the form doesn't ask for a return, the return dates are adjusted for sending, leaving
  // the form itself untouched. A trip between cities counts as having returns in the current form
  // but not in an earlier one.
  const sentLegs = hasReturn(travel_type, earlier) ? legs : legs.map(withFittingReturn)
  // True for the current form and for "full"; false for "one leg" and "unfinished", which also
  // lose the save button.
  const keepsDrafts = !earlier || earlier === 'full'
  const draft = useDraft({
    drafts: travelDrafts,
    begun,
    manager,
    isChanged,
    keepsDrafts,
    // The type and the request's id are stored beside the values, because the draft list needs
    // them to open the right form again.
    write: () => ({ content: { travel_type, entered: form, travelRequestId } }),
  })
  // Passes false while nothing has changed, and the question to ask once something has.
  const goBack = useGuardedBack(isChanged && t('travel.multi_city_travel.travel_request_alert'))
  const events = formEvents(manager)
  // Built anew for the lists that open after sending or saving, with the same manager as this
  // request.
  const context = requestContext('travels', 'my_requests', manager)

  function addTravelLeg() {
    addLeg()
    catchSecondTap()
    // The new leg isn't laid out yet when this runs, so scrolling at once would stop at the old
    // end. The ref may be empty by then if the screen was closed.
    setTimeout(() => scroll.current?.scrollToEnd(), LAYOUT_TIME)
  }

  /** What was never finished is sent nowhere. */
  async function pretendToSend() {
    // Declining leaves the form open with all that was entered.
    if (!(await confirm(t('travel.multi_city_travel.travel_request_submit')))) return
    await notify(t('common.to_be_implemented'))
    scene.close()
  }

  const sendForm = () =>
    submit({
      question: t('travel.multi_city_travel.travel_request_submit'),
      events: events.submission,
      // The faults are looked for in the legs as they will be sent. If legs 1 and 3 are reported,
      // the message gets "1,3"; an empty list means no fault.
      findFaults() {
        const invalid = invalidLegs(sentLegs)
        return invalid.length > 0
          ? [t('travel.multi_city_travel.invalid_dates', { invalidLeg: invalid.join(',') })]
          : []
      },
      // `travel_legs` has to follow the spread of the form, or the unadjusted legs would be sent.
      // Only the form with one leg also passes them through `withOfficialDays`. `id` is undefined
      // for a new request.
      send: () =>
        call(travelActionExecute, 'post_travelRequest', {
          ...travelBody(travel_type, {
            ...form,
            travel_legs: earlier === 'one leg' ? sentLegs.map(withOfficialDays) : sentLegs,
          }),
          id: travelRequestId,
          queryString: managerQuery(manager),
        }),
      refusalTitle: t('common.error'),
      done: t('travel.multi_city_travel.travel_request_success'),
      draft,
      home: 'TravelModuleHomeContainer',
      openList: () => open('TravelRequestListContainer', { travel_request_type: context }),
    })

  function saveForm() {
    firebaseLogEvent(events.save)
    return save({
      ask: () => confirm(t('travel.multi_city_travel.save_draft_alert')),
      // Goes through the same `track` as the submission.
      write: () => track(draft.save()),
      done: t('travel.multi_city_travel.save_draft_success'),
      home: 'TravelModuleHomeContainer',
      // For the current form `form` is undefined, so the draft list falls back to `TravelForm`. Of
      // the earlier forms only "full" can get here, as the others have no save button.
      openDrafts: () =>
        open('TravelDraftListContainer', {
          travel_request_type: context,
          settings,
          form: earlier && 'MultiCityTravelEditContainer',
        }),
    })
  }

  // With 4 legs a fifth can still be added; from 5 on the button is disabled.
  const addButton: BarButton = {
    text: t('travel.multi_city_travel.add_travel_leg'),
    outlined: true,
    disabled: legs.length >= MOST_LEGS,
    onPress: addTravelLeg,
  }

  // Each leg also gets the one before it, to compare dates; for the first, `legs[-1]` is
  // undefined. The only leg left can't be deleted.
  return (
    <ScreenLayout
      headerText={t(`travel.travel_type.${travel_type}`)}
      onBack={goBack}
      actions={keepsDrafts ? [{ label: t('common.save'), onPress: () => void saveForm() }] : []}
      busy={busy}
      firebase={events.firebase}
    >
      <OnBehalfBanner manager={manager} />
      <ScrollView ref={scroll} keyboardShouldPersistTaps="handled" contentContainerStyle={styles.form}>
        <RequestFields form={form} settings={settings} onChange={change} isEarlier={Boolean(earlier)} />
        {legs.map((leg, index) => (
          <LegForm
            key={index}
            type={travel_type}
            earlier={earlier}
            leg={leg}
            previous={legs[index - 1]}
            index={index}
            isOnly={legs.length === 1}
            {...{ settings, changeLeg, deleteLeg, toggleLeg }}
          />
        ))}
      </ScrollView>
      <BottomButtonBar
        buttons={[
          ...(travel_type === 'multi_city' ? [addButton] : []),
          {
            text: t('travel.submit_request'),
            // Neither function's promise is awaited here, which `void` makes explicit.
            onPress: () => void (earlier === 'unfinished' ? pretendToSend() : sendForm()),
          },
        ]}
      />
    </ScreenLayout>
  )
}

const styles = StyleSheet.create({ form: { padding: 20, paddingTop: 12 } })
