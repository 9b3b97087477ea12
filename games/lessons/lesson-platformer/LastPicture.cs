using PlayerScripts;

namespace Kelmo.Games.LessonPlatformer;

/// <summary>
/// Where the party is held: Kiro on a hill before the rising sun, beside him the armour. What he has won so far gleams, and behind him
/// shines the whole town.
/// </summary>
static class LastPicture
{
    const float Apart = 118, Middle = 178;                            // the last piece ends before the arrow that leads on

    static readonly Picture sky = Land.Wide(land =>
    {
        land.Sky(Mix(Night, Plum, 0.5f), Mix(Plum, Lilac, 0.25f), Mix(Rose, Plum, 0.2f), Apricot, Mix(Sun, Milk, 0.2f));
        land.Rays(640, 440, 900, 180, 360, 17, Mix(Sun, Apricot, 0.4f));
        land.Sun(640, 440, 150, Mix(Sun, Milk, 0.4f));
        land.Grain(0.7f);
    }), hill = Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Svg($"M-640 70C-420 20 -240 96 0 110C240 96 420 20 640 70V360H-640Z"), 30, 260, Mix(Plum, Rose, 0.35f), Mix(Plum, Night, 0.3f));
        SKPath near = Shape.Svg($"M-640 270C-420 190 -240 168 0 168C240 168 420 190 640 270V360H-640Z");
        pen.Gradient(near, 160, 360, Mix(Olive, Apricot, 0.35f), Mix(Cypress, Plum, 0.4f));
        foreach (var (x, y) in new[] { (-560f, 300f), (-470f, 326f), (-300f, 322f), (-150f, 340f), (190f, 334f), (330f, 318f), (440f, 336f) })
            pen.At(x, y, 1.2f, () => Growth.Tuft(pen, Mix(Cypress, Plum, 0.2f)));
    });

    public static void Build(Scene scene)
    {
        var equipment = new Equipment(Lesson.Chosen);
        scene.Add(new Prop(sky), Town(-440, flip: true), Town(440, flip: false), new Prop(hill));
        for (int piece = 0; piece < Equipment.Count; piece++)
        {
            float side = piece - (Equipment.Count - 1) / 2f, x = side * Apart + MathF.Sign(side) * (Middle - Apart / 2);
            var place = new SceneObject("Piece", at: (x, -136 - x * x * 0.00024f), scale: 0.72f);
            if (equipment.Has(piece))
            {
                place.Add(new SceneObject("Gleam", scale: 0.7f) { new Image(Looks.Glow), new EachFrame(Breathes(place, piece)) });
                place.Add(new Prop(equipment.Picture(piece)));
            }
            else place.Add(new Prop(Equipment.Place(piece)));
            scene.Add(place);
        }
        scene.Add(new Person(PlayerLook.Kiro, at: (0, -282), scale: 1.5f, Gesture.Cheer));
    }

    /// <summary>One gleams after the other.</summary>
    static Action Breathes(SceneObject place, int piece) => () => place.Children[0].Alpha = 0.75f + 0.25f * MathF.Sin((float)Time.Now * 2.4f - piece);

    static SceneObject Town(float x, bool flip)
    {
        var town = new SceneObject("Town", at: (x, -26), scale: 0.9f) { new Image(FarTown.Picture.In(Daylight.Dawn)) };
        town.Scale *= new Vector2(flip ? -1 : 1, 1);
        foreach (Vector2 at in FarTown.Windows(24)) town.Add(new Prop(FarLights.Shining(FarTown.LitWindow), at));
        return town;
    }
}
