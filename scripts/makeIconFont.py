#!/usr/bin/env python3
"""Makes the icon font and its glyph map. Needed only to add or change a glyph; running the application needs neither.

    sudo apt install python3-fonttools python3-brotli
    (cd /tmp && npm pack remixicon@4.6.0 && tar xzf remixicon-4.6.0.tgz)
    python3 scripts/makeIconFont.py /tmp/package/icons

From version 4.9 on the icon set has a licence of its own in place of Apache's.
"""
import re
import sys
from pathlib import Path

from fontTools.fontBuilder import FontBuilder
from fontTools.pens.boundsPen import BoundsPen
from fontTools.pens.cu2quPen import Cu2QuPen
from fontTools.pens.recordingPen import RecordingPen
from fontTools.pens.transformPen import TransformPen
from fontTools.pens.ttGlyphPen import TTGlyphPen
from fontTools.svgLib.path import parse_path

FAMILY = 'Tavlo-Fonticon'
ROOT = Path(__file__).parent.parent
EM, DESCENT, GRID = 1200, 180, 24

# Name in the application: drawing of the icon set, and how much of the font size its longer side fills where the set
# leaves too much air for the sizes that screens ask for. A drawing that starts with "M" is a path of our own.
GLYPHS = {
    'dropdown': ('arrow-down-s-line', 0.66),
    'fingerprint': 'fingerprint-line',
    'locker': 'lock-line',
    'undo': 'arrow-go-back-line',
    'camera': 'camera-line',
    'checkbox': 'checkbox-multiple-line',
    'bin': 'delete-bin-line',
    'clock': 'time-line',
    'mail': 'mail-line',
    'call': 'phone-line',
    'edit': 'pencil-line',
    'arrow-right': ('arrow-right-s-line', 0.66),
    'back-arrow': ('arrow-left-line', 0.8),
    'tick': ('check-line', 0.92),
    'cancel': ('close-line', 0.8),
    'add': 'add-circle-line',
    'bell': 'notification-2-line',
    'icon-bell': 'notification-3-line',
    'home': 'home-5-line',
    'profile': 'user-3-line',
    'password': 'lock-password-line',
    'about': 'information-2-line',
    'app-settings': 'settings-3-line',
    'filter': 'filter-line',
    'help-and-support': 'customer-service-2-line',
    'language': 'attachment-2',
    'linked-accounts': 'links-line',
    'logout': 'logout-box-r-line',
    'out-of-office': 'briefcase-line',
    'search': 'search-line',
    'hamburger': 'menu-line',
    'attachment': 'attachment-2',
    'minus': ('subtract-line', 0.8),
    'plus': ('add-line', 0.8),
    'arrow-up': ('arrow-up-s-line', 0.66),
    'exclamation-mark': ('M9.9 3H14.1L13.5 15H10.5ZM12 16.6A2.2 2.2 0 1 0 12 21A2.2 2.2 0 1 0 12 16.6Z', 0.8),
    'pending': 'timer-line',
    'options': 'more-fill',
    'calendar': 'calendar-2-line',
    'download': 'download-2-line',
    'ex-entertainment': 'movie-line',
    'ex-accommodation': 'hotel-bed-line',
    'ex-public-transportion': 'bus-line',
    'ex-transportation': 'car-line',
    'ex-travel-allowance': 'plane-line',
    'ex-meal-allowance': 'restaurant-line',
    'ex-generic': 'bill-line',
    'star': 'star-fill',
    'share': 'share-line',
    'icon-bill-fill': 'bill-fill',
    'icon-coupon-fill': 'coupon-fill',
    'icon-coupon-line': 'coupon-line',
    'icon-exchange-dollar-line': 'exchange-dollar-line',
    'icon-gamepad-fill': 'gamepad-fill',
    'icon-gift-fill': 'gift-fill',
    'icon-money-dollar-circle-fill': 'money-dollar-circle-fill',
    'icon-sales-kit-folder': 'folder-line',
    'icon-sales-kit-video': 'file-video-line',
    'icon-sales-kit-pdf': 'file-pdf-2-line',
    'icon-sales-kit-photo': 'image-line',
    'icon-smartphone-fill': 'smartphone-fill',
    'icon-idd-globe': 'global-line',
    'voucher': 'coupon-3-line',
    'clock-in': 'login-circle-line',
    'break': ('M6 4H10V20H6ZM14 4H18V20H14Z', 0.72),
    'clock-out': 'logout-circle-r-line',
    'processed': ('check-double-line', 0.98),
    'withdrawn': 'forbid-2-line',
    'icon-cross-line': 'close-circle-line',
    'icon-qr-code-line': 'qr-code-line',
    'icon-file-chart-line': 'file-chart-line',
    'icon-account-circle-line': 'account-circle-line',
    'icon-feedback-line': 'feedback-line',
    'icon-information-line1': 'information-line',
    'icon-question-line': 'question-line',
    'icon-settings-4-line': 'settings-4-line',
    'icon-team-line': 'team-line',
    'icon-destination': 'map-pin-line',
    'icon-calendar-event-line': 'calendar-event-line',
    'icon-upcoming-calendar-icon': 'calendar-schedule-line',
    'icon-past-shift-icon': 'history-line',
    'icon-mail-open-line': 'mail-open-line',
    'icon-mail-unread-line': 'mail-unread-line',
    'icon-language-customize': 'translate-2',
    'icon-user-line': 'user-line',
    'icon-calendar-line': 'calendar-line',
    'icon-map-pin-2-line': 'map-pin-2-line',
    'chevron-left': ('arrow-left-s-line', 0.66),
    'more-vert': 'more-2-fill',
    'eye': 'eye-line',
    'eye-off': 'eye-off-line',
    'check-circle': 'checkbox-circle-fill',
    'circle-outline': 'checkbox-blank-circle-line',
    'checkbox-marked-outline': 'checkbox-line',
    'checkbox-blank-outline': 'checkbox-blank-line',
    'star-outline': 'star-line',
    'contact-card': 'contacts-book-line',
    'add-contact': 'user-add-line',
    'send': 'send-plane-2-line',
}
SHARED = 0xE908
USUAL_FILL = 22 / 20  # the icon set keeps two units of air on each side of its grid of 24; the application wants one


def glyph(path, fill):
    drawing = RecordingPen()
    parse_path(path, drawing)
    bounds = BoundsPen(None)
    drawing.replay(bounds)
    left, top, right, bottom = bounds.bounds
    if fill is None:  # it keeps its place in the grid, and its edges within the font size
        x = y = GRID / 2
        scale = EM / GRID * min(USUAL_FILL, x / max(x - left, right - x, y - top, bottom - y))
    else:
        x, y = (left + right) / 2, (top + bottom) / 2
        scale = EM * fill / max(right - left, bottom - top)
    pen = TTGlyphPen(None)
    move = (scale, 0, 0, -scale, EM / 2 - x * scale, EM / 2 - DESCENT + y * scale)
    drawing.replay(TransformPen(Cu2QuPen(pen, 1), move))
    return pen.glyph()


def main(icons):
    sources = {file.stem: file for file in Path(icons).rglob('*.svg')}
    free = (code for code in range(0xE901, 0xEEAB) if code != SHARED)
    codes = {name: SHARED if name in ('language', 'attachment') else next(free) for name in GLYPHS}
    glyphs = {'.notdef': TTGlyphPen(None).glyph()}
    for name, drawing in GLYPHS.items():
        source, fill = drawing if isinstance(drawing, tuple) else (drawing, None)
        path = source if source[0] == 'M' else ' '.join(re.findall(r' d="([^"]+)"', sources[source].read_text()))
        glyphs[f'uni{codes[name]:X}'] = glyph(path, fill)

    font = FontBuilder(EM, isTTF=True)
    font.setupGlyphOrder(list(glyphs))
    font.setupCharacterMap({code: f'uni{code:X}' for code in codes.values()})
    font.setupGlyf(glyphs)
    font.setupHorizontalMetrics({name: (EM, getattr(shape, 'xMin', 0)) for name, shape in glyphs.items()})
    font.setupHorizontalHeader(ascent=EM - DESCENT, descent=-DESCENT)
    font.setupNameTable({
        'copyright': 'Drawings from Remix Icon, Copyright Remix Design, Apache License 2.0',
        'familyName': FAMILY, 'styleName': 'Regular', 'uniqueFontIdentifier': FAMILY,
        'fullName': FAMILY, 'psName': FAMILY, 'version': 'Version 1.0',
    })
    font.setupOS2(version=4, sTypoAscender=EM - DESCENT, sTypoDescender=-DESCENT, sTypoLineGap=0,
                  usWinAscent=EM - DESCENT, usWinDescent=DESCENT, fsSelection=0xC0)
    font.setupPost(keepGlyphNames=False)
    font.save(ROOT / f'src/resources/assets/fonts/{FAMILY}.ttf')
    font.font.flavor = 'woff2'
    font.save(ROOT / f'public/fonts/{FAMILY}.woff2')

    key = lambda name: name if name.isalpha() else f"'{name}'"
    rows = ''.join(f"  {key(name)}: '\\u{code:x}',\n" for name, code in codes.items())
    (ROOT / 'src/ui/glyphs.ts').write_text(
        '/** Name and character of every picture in the icon font. Made together with it by scripts/makeIconFont.py. */\n'
        f'export const glyphs = {{\n{rows}}} as const\n\nexport type Glyph = keyof typeof glyphs\n')


main(sys.argv[1])
