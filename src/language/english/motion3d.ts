import type { PhrasePair } from '.';

export const motionPhrases: readonly PhrasePair[] = [
  // A figure that waits, or can't come
  ['Bekijk de beweging van alle kanten.', 'See the movement from every side.'],
  ['3D-demonstratie laden', 'Load 3D demonstration'],
  ['3D laden…', 'Loading 3D…'],
  ['3D-model laden…', 'Loading 3D model…'],
  ['Model niet geladen', 'Model not loaded'],
  ['3D wordt hersteld…', 'Restoring 3D…'],
  [
    '3D kan hier niet worden geopend. Gebruik de uitvoeringsstappen of probeer het opnieuw.',
    'Unable to open 3D here. Follow the written steps or try again.',
  ],
  ['Probeer lichtere 3D', 'Try lighter 3D'],
  ['Het 3D-model kon niet worden geladen.', 'The 3D model could not be loaded.'],
  [
    'Controleer je verbinding. De uitleg blijft beschikbaar.',
    'Check your connection. The instructions remain available.',
  ],
  ['Het 3D-beeld is onderbroken.', 'The 3D view was interrupted.'],
  [
    'Probeer de lichtere weergave. De uitleg blijft beschikbaar.',
    'Try the lighter view. The instructions remain available.',
  ],
  ['Opnieuw proberen in lichtere 3D', 'Retry in lighter 3D'],

  // Looking round
  ['3D-demonstratie', '3D demonstration'],
  ['3D-demonstratie:', '3D demonstration:'],
  ['Interactieve 3D-demonstratie van', 'Interactive 3D demonstration of'],
  ['3D-demonstratie vergroten', 'Expand 3D demonstration'],
  ['3D-demonstratie sluiten', 'Close 3D demonstration'],
  ['Vergrote weergave sluiten', 'Close the large view'],
  ['Sleep om te draaien · knijp om te zoomen', 'Drag to rotate · pinch to zoom'],
  ['Kijkrichting', 'Viewing angle'],
  ['Zij', 'Side'],
  ['Vooraanzicht', 'Front'],
  ['Achter', 'Back'],
  ['Camera herstellen', 'Reset camera'],

  // Playing
  ['Afspeelsnelheid: normaal', 'Playback speed: normal'],
  ['Afspeelsnelheid: half', 'Playback speed: half'],
  ['Doelspieren', 'Target muscles'],
  ['Uitvoeren', 'Working'],
  ['Terug naar start', 'Back to start'],
  ['Tussenhouding', 'Midpoint'],
  ['Houding', 'Position'],
  ['Houd vast', 'Hold'],
  ['Rechtop', 'Upright'],
  ['Onderin', 'Bottom'],
  ['Heupen laag', 'Hips low'],
  ['Heupen omhoog', 'Hips up'],
  ['Problemen met 3D? Probeer lichtere weergave', 'Having trouble with 3D? Try the lighter view'],
  ['Lichtere 3D actief', 'Lighter 3D active'],
  [
    'Gestileerde beweging. Lees ook de uitvoering voor greep, instelling en houding.',
    'Stylised movement. Read the instructions for grip, setup and posture.',
  ],
  ['Eén kant getoond; doe ook de andere kant.', 'One side shown; repeat on the other side.'],

  // The public page
  ['Bilspieren', 'Glutes'],
  ['Start', 'Start'],
  ['Hip thrust', 'Hip thrust'],
  ['Barbell hip thrust', 'Barbell hip thrust'],
  ['Tavomi. · 3D-oefeningen', 'Tavomi. · 3D exercises'],
  ['3D-oefeningen', '3D exercises'],
  [
    'Draai het model. Vertraag de beweging. Bekijk wat er gebeurt.',
    'Turn the model. Slow the movement down. See what happens.',
  ],
  ['Kies een 3D-oefening', 'Choose a 3D exercise'],
  ['Oefening in 3D', 'Exercise in 3D'],
  ['Halter & bankje', 'Barbell & bench'],
  [
    'Je kunt de oefeningen bekijken zonder account. Er worden geen trainingen of gegevens opgeslagen.',
    'You can watch the exercises without an account. No workouts or data are stored.',
  ],
  ['3D-BIBLIOTHEEK', '3D LIBRARY'],
  ['Kies een oefening', 'Choose an exercise'],
  ['Zoeken', 'Search'],
  ['Oefening zoeken', 'Search exercises'],
  ['Bijvoorbeeld squat of bankdrukken', 'For example squat or bench press'],
  ['Alles', 'All'],
  ['Geen oefening gevonden. Probeer een andere naam.', 'No exercise found. Try another name.'],
  ['Uitvoeringsbron', 'Source of the technique'],
  [
    'De 3D-weergave laat de hoofdbeweging zien. Greep en toestelinstelling lees je hierboven.',
    'The 3D view shows the main movement. Grip and machine setup are described above.',
  ],
  [
    'Zet je voeten ongeveer schouderbreed, met je tenen iets naar buiten.',
    'Place your feet about shoulder-width apart, toes turned slightly out.',
  ],
  [
    'Beweeg je heupen rustig naar achteren en omlaag. Houd je hele voet aan de grond en laat je knieën dezelfde kant op wijzen als je tenen.',
    'Move your hips calmly back and down. Keep your whole foot on the floor and let your knees point the same way as your toes.',
  ],
  [
    'Zak zo diep als je stabiel kunt blijven. Kom gecontroleerd overeind; heupen en schouders bewegen samen omhoog.',
    'Go as deep as you can stay stable. Come up under control; hips and shoulders rise together.',
  ],
  [
    'Borg het bankje en steun de onderkant van je schouderbladen tegen de rand. Zet je voeten stevig neer.',
    'Secure the bench and rest the bottom of your shoulder blades against its edge. Plant your feet firmly.',
  ],
  [
    'Leg de halter met een dik heupkussen over je heupplooi. Houd de stang met beide handen op zijn plek.',
    'Lay the barbell with a thick hip pad over the crease of your hips. Keep the bar in place with both hands.',
  ],
  [
    'Duw je heupen omhoog tot romp en bovenbenen ongeveer één lijn vormen. Het gewicht beweegt met je heupen mee. Laat rustig zakken; overstrek je onderrug niet.',
    'Drive your hips up until your trunk and thighs form roughly one line. The weight moves with your hips. Lower calmly; do not arch your lower back.',
  ],
];
