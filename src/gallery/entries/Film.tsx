import { useEffect, useState } from 'react';
import { Button } from '@/design-system/components/Button';
import { LottieView } from '@/design-system/components/LottieView';
import { MultiVideo } from '@/design-system/components/MultiVideo';
import { Video } from '@/design-system/components/Video';
import { View } from '@/design-system/elements/View';
import type { Example } from '../types';

/** Films a moving dot, so that the gallery needs no file. */
async function film(color: string, width: number, height: number) {
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const pen = canvas.getContext('2d');
  const recorder = new MediaRecorder(canvas.captureStream(25));
  const parts: Blob[] = [];
  recorder.ondataavailable = ({ data }) => parts.push(data);
  const recorded = new Promise((resolve) => {
    recorder.onstop = resolve;
  });
  recorder.start();
  for (let x = 0; pen && x <= width; x += width / 25) {
    pen.fillStyle = color;
    pen.fillRect(0, 0, width, height);
    pen.fillStyle = 'white';
    pen.fillRect(x, height / 2, 30, 30);
    await new Promise((resolve) => setTimeout(resolve, 40));
  }
  recorder.stop();
  await recorded;
  return URL.createObjectURL(new Blob(parts, { type: 'video/webm' }));
}

function useFilms() {
  const [films, setFilms] = useState<string[]>();
  useEffect(() => {
    Promise.all([film('#1020f9', 320, 180), film('#24a831', 200, 200)]).then(setFilms);
  }, []);
  return films;
}

function Single() {
  const films = useFilms();
  return <View>{films?.[1] ? <Video source={films[1]} /> : null}</View>;
}

function Several() {
  const films = useFilms();
  const [activeIndex, setActiveIndex] = useState(0);
  return (
    <View style={{ gap: 8 }}>
      {films && <MultiVideo sources={films} activeIndex={activeIndex} />}
      <Button
        type="secondary"
        size="XS"
        label="Neste"
        onPress={() => setActiveIndex((activeIndex + 1) % 2)}
      />
    </View>
  );
}

const still = (k: unknown) => ({ a: 0, k });
const turningSquare = {
  v: '5.7.0',
  fr: 30,
  ip: 0,
  op: 60,
  w: 100,
  h: 100,
  assets: [],
  layers: [
    {
      ty: 4,
      ind: 1,
      ip: 0,
      op: 60,
      st: 0,
      sr: 1,
      ks: {
        o: still(100),
        p: still([50, 50, 0]),
        a: still([0, 0, 0]),
        s: still([100, 100, 100]),
        r: {
          a: 1,
          k: [
            { t: 0, s: [0], i: { x: [1], y: [1] }, o: { x: [0], y: [0] } },
            { t: 60, s: [360] },
          ],
        },
      },
      shapes: [
        {
          ty: 'gr',
          it: [
            { ty: 'rc', p: still([0, 0]), s: still([50, 50]), r: still(8) },
            { ty: 'fl', c: still([0, 0.78, 1, 1]), o: still(100) },
            {
              ty: 'tr',
              p: still([0, 0]),
              a: still([0, 0]),
              s: still([100, 100]),
              r: still(0),
              o: still(100),
            },
          ],
        },
      ],
    },
  ],
};

export const examples: Example[] = [
  { name: 'Video', draw: Single },
  { name: 'MultiVideo', draw: Several },
  {
    name: 'LottieView',
    draw: () => (
      <LottieView source={turningSquare as never} autoPlay loop style={{ width: 100, height: 100 }} />
    ),
  },
];
