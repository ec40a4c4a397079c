// Takes pictures of every screen on which a journey calls `look`, and of every page of the gallery, in several window
// sizes, both languages and two font sizes, and puts them together on labelled sheets.
import { spawnSync } from 'node:child_process'
import { existsSync, mkdirSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { fileURLToPath, pathToFileURL } from 'node:url'
import { launchBrowser } from '../e2e/browser'

const root = fileURLToPath(new URL('..', import.meta.url))
const folder = `${root}dist/pictures`
const single = `${folder}/single`

// In pixels. Where larger sheets are scaled down, their texts can't be read.
const SHEET = { width: 1664, height: 1800 }
const WIDEST_PICTURE = 800
const GAP = 16
const LABEL = 20
// A page of the gallery ends with so much empty space.
const MARGIN = 32

const STYLE = `
  section { width: ${SHEET.width}px; display: flex; flex-wrap: wrap; gap: ${GAP}px; background: #aaa }
  figure { margin: 0; background: no-repeat }
  figcaption { height: ${LABEL}px; background: #aaa; font: bold 13px sans-serif; white-space: nowrap; overflow: hidden }`

/** Whether a Spanish picture is the same as the English one. */
const isDuplicate = (path: string) => {
  const english = path.replace(/es\.png$/, 'en.png')
  return english !== path && existsSync(english) && readFileSync(english).equals(readFileSync(path))
}

/** The pictures of one folder, by sheet. A picture that is higher than its window continues in the next frame. */
const sheetsOf = (kind: string) => {
  const [width, height] = kind.match(/\d+/g)!.map(Number) as [number, number]
  const scale = Math.min(1, WIDEST_PICTURE / width)
  const frames = readdirSync(`${single}/${kind}`)
    .sort()
    .map(file => ({ name: file.replace('.png', ''), path: `${single}/${kind}/${file}` }))
    .filter(({ path }) => !isDuplicate(path))
    .flatMap(({ name, path }) => {
      const picture = readFileSync(path)
      const [pictureWidth, pictureHeight] = [picture.readUInt32BE(16), picture.readUInt32BE(20)]
      const count = Math.ceil((pictureHeight - MARGIN) / height)
      return Array.from({ length: count }, (_, part) => {
        const look = {
          width: `${width * scale}px`,
          height: `${height * scale + LABEL}px`,
          'background-image': `url('${pathToFileURL(path)}')`,
          'background-size': `${pictureWidth * scale}px`,
          'background-position-y': `${LABEL - part * height * scale}px`,
        }
        const style = Object.entries(look).map(([key, value]) => `${key}: ${value}`)
        return { name, html: `<figure style="${style.join(';')}"><figcaption>${name}</figcaption></figure>` }
      })
    })
  const columns = Math.floor((SHEET.width + GAP) / (width * scale + GAP))
  const rows = Math.floor((SHEET.height + GAP) / (height * scale + LABEL + GAP))
  const fitting = columns * rows
  return Array.from({ length: Math.ceil(frames.length / fitting) }, (_, i) =>
    frames.slice(i * fitting, (i + 1) * fitting),
  )
}

const drawSheets = async () => {
  const browser = await launchBrowser()
  const page = await browser.newPage({ viewport: SHEET })
  for (const kind of readdirSync(single)) {
    const sheets = sheetsOf(kind)
    const html = sheets.map(frames => `<section>${frames.map(frame => frame.html).join('')}</section>`)
    writeFileSync(`${single}/${kind}/all.html`, `<style>${STYLE}</style>${html.join('')}`)
    await page.goto(pathToFileURL(`${single}/${kind}/all.html`).href)
    for (const [i, frames] of sheets.entries()) {
      const name = `${kind}-${String(i + 1).padStart(2, '0')}.png`
      await page
        .locator('section')
        .nth(i)
        .screenshot({ path: `${folder}/${name}` })
      console.log(`${name}  ${frames[0]!.name} … ${frames.at(-1)!.name}`)
    }
  }
  await browser.close()
}

rmSync(folder, { recursive: true, force: true })
mkdirSync(single, { recursive: true })
console.log('Taking pictures, which takes a few minutes …')
const { status, stdout } = spawnSync('npm run --silent journeys', {
  cwd: root,
  env: { ...process.env, PICTURES: single },
  encoding: 'utf8',
  maxBuffer: 2 ** 30,
  shell: true,
})
void drawSheets().then(() => {
  console.log(`The sheets are in ${folder}`)
  if (status === 0) return
  writeFileSync(`${folder}/journeys.log`, stdout)
  console.log('Pictures may be missing, because these journeys failed (journeys.log has the reasons):')
  // From Node 24 on, a summary at the end names them again.
  const failed = stdout.match(/^ *(not ok|✖(?! failing tests)) .*$/gm)?.map(line => line.trim())
  console.log([...new Set(failed)].join('\n'))
  process.exitCode = 1
})
