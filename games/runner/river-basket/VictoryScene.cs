namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>The princess has found the basket.</summary>
static class VictoryScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Pictures.Water),
        new Prop(Pictures.Ripples),
        new Prop(Pictures.Banks),
        new Prop(Pictures.Basket, at: (0, 250), scale: 1.6f) { new Sway(4, 2.4f) },
        new Canvas
        {
            new Papyrus((text, voice, roll, next) => new NM2_PapirusFinal
            {
                text = text, voice = voice, papirusAnim = roll, button = next,
                finalTextsPortuguese = Story.Of("end", t => t.Pt), finalTextsEnglish = Story.Of("end", t => t.En), finalTextsSpanish = Story.Of("end", t => t.Es),
            }),
        });
}
