/*
 * Draws the evening hall and sets up its pieces: throne, lions, lamps, curtains and the seated
 * king. Build puts together the whole room, while scenes with their own arrangement take Hall,
 * Throne, Solomon and Curtains singly. Dais, Floor and StepHigh tie the painted steps to the
 * places of the objects on them, so painting and objects must change together. The painting counts
 * down from its upper edge, with its middle at 640; the scene counts up from its centre.
 */
namespace Kelmo.Games.SabedoriaRavevod2;

/// <summary>Solomon's throne in the evening: broad steps with golden lions, tall lamps, purple shadows.</summary>
static class ThroneRoom
{
    /// <summary>Where the throne stands, and where the lowest step ends.</summary>
    public const float Dais = 18, Floor = -128;

    /// <summary>
    /// StepHigh sets both the painted steps and the lower pair of lions; LampHigh sets both the
    /// lamp's picture and the place of its flame.
    /// </summary>
    const float StepHigh = 48, LampHigh = 250;

    /// <summary>
    /// Must stay above the pictures, as static fields are filled in the order in which they are
    /// written.
    /// </summary>
    static readonly SKColor shadow = Mix(Plum, Night, 0.35f), stone = Mix(Lilac, Plum, 0.25f), gold = Mix(Sun, Apricot, 0.35f);

    static readonly Picture hall = Land.Wide(land =>
    {
        Pen pen = land.Pen;
        land.Backdrop(shadow, Mix(Plum, Lilac, 0.3f), Mix(Coral, Plum, 0.35f));
        // Pale bands, 74 wide and 160 apart, begin left of the edge and run on for the whole
        // width.
        for (float x = -30; x < land.Width; x += 160) pen.Mark(Shape.Box(x, 0, 74, land.Height, 0), Clear(Lilac, 0.08f));
        land.Put(window => Furniture.Window(window, gold, Sunset), (300, 208, 0.84f), (980, 208, 0.84f));
        pen.Mark(Shape.Round(8, 520, 20, 760, 20, 760, 330, 640, 380, 520, 330), Mix(Pomegranate, Plum, 0.4f));
        pen.Mark(Shape.Round(6, 536, 20, 744, 20, 744, 318, 640, 364, 536, 318), Mix(Pomegranate, Plum, 0.2f));
        pen.Mark(Shape.Box(-10, -10, 1300, 40, 0), shadow);
        pen.Mark(Shape.Box(-10, 26, 1300, 10, 0), gold);
        foreach (float x in new[] { 150f, 1130f }) land.Put(pillar => Furniture.Pillar(pillar, Mix(Lilac, Rose, 0.35f), 470), (x, 500, 1));
        for (int step = 0; step < 3; step++)
        {
            // Turns a height in the scene into one in the painting: half the height minus Dais,
            // then 48 further down per step. The steps reach 330, 450 and 570 to each side, so
            // lions at 225 stand on the first and those at 370 on the second.
            float top = land.Height / 2 - Dais + step * StepHigh - 12, half = 330 + step * 120;
            // Is 74 high though the next step begins 48 lower; that one, painted later, covers the
            // rest.
            pen.Gradient(Shape.Box(640 - half, top, half * 2, 74, 6), top, top + 74, Mix(stone, Rose, 0.35f), Mix(stone, Plum, 0.3f));
            pen.Mark(Shape.Box(640 - half, top, half * 2, 9, 4), Mix(gold, Linen, 0.2f));
        }
        // Begins at Floor and covers the lower edge of the last step, so it has to come after the
        // loop.
        land.Slabs(land.Height / 2 - Floor, Mix(stone, Rose, 0.25f));
        // The carpet runs over steps and slabs and must be painted after both.
        pen.Gradient(Shape.Round(4, 560, 330, 720, 330, 900, 740, 380, 740), 330, 740, Mix(Pomegranate, Plum, 0.25f), Mix(Pomegranate, Plum, 0.45f));
        foreach (float x in new[] { 130f, 1150f }) land.Glow(x, 170, 260, Sun, 0.5f);
        land.Grain(0.7f);
    });

    static readonly Picture throne = Pen.Draw(Things.Throne),
        lion = Ui.Hazy(
            (Animals.Lion with { Fur = Sun, Muzzle = Straw, Feet = Mix(Sun, Clay, 0.3f), ManeColour = Mix(Clay, Chestnut, 0.4f) }).Standing,
            Mix(Plum, Apricot, 0.4f), 0.12f),
        lamp = Pen.Draw(pen =>
        {
            // The light goes in first and stays behind the stem and the bowl.
            pen.Glow(0, -LampHigh - 20, 190, Clear(Sun, 0.55f));
            pen.Shadow(0, 0, 60);
            pen.Piece(() =>
            {
                pen.Fill(Shape.Box(-8, -LampHigh, 16, LampHigh, 6), gold, 5);
                pen.Fill(Shape.Svg($"M-54 0Q0 -46 54 0Z"), gold, 6);
                pen.Fill(Shape.Oval(0, -LampHigh * 0.6f, 17, 12), gold, 4);
                // The rim of the bowl is 12 above LampHigh, at 262 from the foot. The flame starts
                // at 258, so it seems to rise out of the bowl.
                pen.Fill(Shape.Svg($"M-52 {-LampHigh - 12}H52Q40 {-LampHigh + 26} 0 {-LampHigh + 26}T-52 {-LampHigh - 12}Z"), gold, 7);
            });
        });

    /// <summary>The room with its empty throne.</summary>
    /// <param name="lions">Only two where something stands before them.</param>
    public static SceneObject Build(float throneSize = 1.42f, int lions = 4) => new("Throne room")
    {
        Hall(),
        new[]
        {
            new Prop(lion, at: (-225, Dais), scale: 0.85f), new Prop(lion, at: (225, Dais), scale: 0.85f, flip: true),
            new Prop(lion, at: (-370, Dais - StepHigh), scale: 0.95f), new Prop(lion, at: (370, Dais - StepHigh), scale: 0.95f, flip: true),
        }.Take(lions),
        Throne(at: (0, Dais - 6), throneSize),
    };

    /// <summary>
    /// The negative order keeps the painting behind what is added to the scene at the usual order.
    /// </summary>
    public static SceneObject Hall() => new("Hall") { new Prop(hall) { Order = -2 }, Lamp(-478), Lamp(478) };

    public static SceneObject Throne(Place at, float scale) => new Prop(throne, at, scale);

    /// <summary>He sits there, chin in hand, and waits what the child will do.</summary>
    public static Person Solomon() => Solomon(at: (0, Dais + 44), scale: 1.12f);

    /// <summary>
    /// He ponders from the start; cheering is handed over as well, so that he can change to it
    /// later. His right hand is emptied because the pose needs it at his chin.
    /// </summary>
    public static Person Solomon(Place at, float scale) =>
        new(Cast.Solomon with { InRight = null }, at, scale, Pictures.Ponder, also: [Gesture.Cheer], name: "Solomon");

    /// <summary>Down to the floor; what is added later stands before them.</summary>
    public static SceneObject Curtains() => new("Curtains") { Curtain(Corner.Left), Curtain(Corner.Right) };

    /// <summary>A piece of the wall, for small windows.</summary>
    public static readonly Picture Wall = Pen.Draw(pen =>
    {
        pen.Gradient(Shape.Box(-390, -140, 780, 280, 0), -140, 140, Mix(Plum, Lilac, 0.35f), Mix(Coral, Lilac, 0.35f));
        // The strip of floor is painted over the wall, from 84 down.
        pen.Gradient(Shape.Box(-390, 84, 780, 60, 0), 84, 140, Mix(stone, Rose, 0.4f), stone);
    });

    /// <summary>
    /// Here up is positive, so the flame's height is added, while the lamp's picture uses the same
    /// height as a negative number.
    /// </summary>
    static SceneObject Lamp(float x) => new("Lamp", at: (x, Floor + 34)) { new Image(lamp), new SceneObject("Flame", at: (0, LampHigh + 8)) { new Flame() } };

    static Foreground Curtain(Corner corner)
    {
        // Order 0 leaves it to the order of adding what stands before the curtain.
        var curtain = new Foreground(Front.Curtain, corner, Daylight.Evening) { Order = 0 };
        // Only the width shrinks; the curtain still hangs at full height. The piece named Corner
        // must exist, or this line throws.
        curtain.Child("Corner")!.Scale = new Vector2(0.56f, 1);       // both leave room for seven stands
        return curtain;
    }

    static void Sunset(Pen pen)
    {
        pen.Gradient(Shape.Box(-120, -150, 240, 320, 0), -130, 130, Mix(Denim, Plum, 0.4f), Mix(Coral, Rose, 0.3f), Mix(Sun, Apricot, 0.4f));
        pen.Mark(Shape.Oval(20, 60, 30, 30), Mix(Sun, Milk, 0.4f));
        // The hill comes last and hides the foot of the sun, which therefore seems to be setting.
        pen.Mark(Shape.Oval(0, 150, 170, 70), Mix(Plum, Coral, 0.3f));
    }
}
