namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>The princess has found the basket; the sister and the mother are there too.</summary>
static class VictoryScene
{
    public static void Build(Scene scene) => scene.Add(new Canvas
    {
        new Papyrus(StoryPictures.After(), (text, voice, roll, next) => new NM2_PapirusFinal
        {
            text = text, voice = voice, papirusAnim = roll, button = next,
            finalTextsPortuguese = Story.Of("end", t => t.Pt), finalTextsEnglish = Story.Of("end", t => t.En), finalTextsSpanish = Story.Of("end", t => t.Es),
        }),
        Papyrus.Leave(),
    });
}
