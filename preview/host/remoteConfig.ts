/*
 * Supplies the remote configuration of the preview as one flat record from a key to its value. The
 * flag names listed first each become an entry that is `true`, and the entries written out after
 * them hold settings that need more than a switch, such as texts, layouts and picture addresses.
 * As those come after the spread, a key that stood in both places would keep its written-out
 * value. The record is built once, when the module loads, so whoever imports it shares the same
 * object.
 */
import { addOnLayout } from '../addOns'

/**
 * `Object.fromEntries` makes a pair of each name, so 'advance_pod' ends up as `advance_pod: true`.
 * A name that is taken out is then missing from the record rather than `false`. Keys are matched
 * by their exact spelling, and the case differs between them, as in 'is_VLP_size_filter_enabled'.
 */
const switchedOn = [
  'slp_search_enabled',
  'is_recent_search_enabled',
  'ios_plp_orvanta_enabled',
  'is_group_card_enabled',
  'is_vlp_masthead_enabled',
  'is_popular_search_enabled',
  'is_vlp_addon_enabled',
  'rn_feature_nps',
  'search_grouped_cards',
  'is_slp_filter_enabled',
  'vlp_masthead_with_video',
  'truecaller_login',
  'is_vlp_v2_enabled',
  'plp_quick_filters_enabled',
  'show_vlp_masthead_inwardtext',
  'is_vlp_collection_grouping_enabled',
  'is_grouped_collections_filters_enabled',
  'is_VLP_size_filter_enabled',
  'o1_o5_slice_2',
  'o1_o5_slice_2_us9',
  'is_slp_full_bleed_masthead_enabled',
  'is_gc_full_bleed_masthead_enabled',
  'rn_pdp_should_show_nutritional_widget',
  'is_rn_pdp_enabled',
  'cancellation_time_progress_bar_enabled',
  'isEnabledOrvantaAutoAdd',
  'android_checkout_v3_enable',
  'orvantaIntrusivebannerEnabled',
  'enable_rn_cart',
  'enable_feature_liquidation',
  'advance_pod',
  'is_brenmar_credit_order_tracking_enabled',
  'multi_shipment_cart_nudge',
  'is_dynamic_pricing_enabled',
  'va_discovery_enabled',
]

/**
 * Gives three addresses in the order of the scenes, from '/media/welcome-sea.mp4' to
 * '/media/welcome-door.mp4', which the preview server looks for in `preview/media`.
 * `onboarding_videos` puts this same array under 320, 360 and 420, so a change to it shows under
 * all three.
 */
const welcome = ['sea', 'cut', 'door'].map((scene) => `/media/welcome-${scene}.mp4`)

/** A shop in which everything that can be switched on is on. */
export const remoteConfig: Record<string, unknown> = {
  ...Object.fromEntries(switchedOn.map((key) => [key, true])),
  ADD_ON_ASSOC_LAYOUT: addOnLayout,
  attribution_id_to_journey: { 20: 'Fish&Seafood', 40: 'ReadyToCook' },
  android_app_configuration: { flag_feature_orvanta_plp_adoption: 800 },
  rn_nps_api_call_page_list: 'order_tracking',
  delivery_timer_enabled: { '30minsSLA': true, '45minsSLA': true, '60minsSLA': true },
  geofencing_override_otp_config: {
    otp_order_tracking_enabled: true,
    message: 'Tell it to the courier when your order is in your hands.',
  },
  onboarding_videos: { videos: { 320: welcome, 360: welcome, 420: welcome } },
  onboardingV2_bottomsheet_data: { description: 'Fresh meat and seafood, cut for you today' },
  slp_video_masthead_config: {
    videoRepeatCount: 1,
    lottieAnimationRepeatCount: 1,
    isAutoScrollEnabled: true,
  },
  pdp_nutritional_information_and_pointers_data: {
    headers: {
      grossWeightHeader: 'Before cleaning',
      netWeightHeader: 'After cleaning',
      piecesHeader: 'Pieces',
    },
  },
  rn_pdp_configs_information_widget: {
    information_widget: {
      show_description_pointers: true,
      show_sourcing_information: true,
      show_nutritional_information: true,
      show_before_cleaning: true,
      show_after_cleaning: true,
      show_number_of_pieces: true,
    },
  },
  checkout_policies: {
    policies: [
      'Orders can be cancelled free of charge until they are packed.',
      'Refunds reach your account within five working days.',
      'What we could not deliver is taken off the bill.',
      'Prices and offers are those of your delivery address.',
    ],
  },
  checkout_multi_shipment_info_data: {
    imageUrl: '/grocer/-/pictures/scene/onTheWay.svg',
    title: 'Why two deliveries?',
    message:
      'Some of your items are ready now. The others are cut fresh for you, and come in a slot that you choose.',
    ctaText: 'Got it',
  },
  app_assets: {
    DARK_SHIPMENT_ICON: '/grocer/-/pictures/sign/clock.svg',
    COUPON_CHECK_LOTTIE: '/grocer/-/animations/sign/coupon.json',
  },
}
