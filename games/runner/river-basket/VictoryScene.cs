namespace Kelmo.Games.NascimentoDeMoises2;

/// <summary>The princess has found the basket; the sister and the mother are there too.</summary>
static class VictoryScene
{
    public static void Build(Scene scene) => scene.Add(
        new Prop(Scenery.River),
        Person(Cast.PharaohsDaughter, -90, left: false),
        new Prop(Pictures.Basket, at: (60, 10), scale: 1.25f) { new Sway(4, 2.4f) },
        Person(Cast.MosesMother with { InRight = null, Stance = Pose.Stand }, 210, left: true),
        Person(Cast.Miriam, 340, left: true),
        new Canvas
        {
            Papyrus.Leave(),
            new Papyrus(at: Place.Bottom(228), make: (text, voice, roll, next) => new NM2_PapirusFinal
            {
                text = text, voice = voice, papirusAnim = roll, button = next,
                finalTextsPortuguese = Story.Of("end", t => t.Pt), finalTextsEnglish = Story.Of("end", t => t.En), finalTextsSpanish = Story.Of("end", t => t.Es),
            }) { Scale = new Vector2(0.86f) },
        });

    static SceneObject Person(Figure figure, float x, bool left) => new("Person", at: (x, -20), scale: 1.25f) { new FigureView(figure) { FacesLeft = left } };
}
