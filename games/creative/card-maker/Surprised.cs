/*
 * Shows a figure in one of two looks, hiding or peeping. On each frame it counts the active things
 * on the paper, and a rise in that number swaps the looks for 1.6 seconds.
 */
namespace Varnik.Kelmo.Games.VadudirOzEzizide;

/// <summary>The card is for her, so she mustn't look yet. With everything new on it she peeps through her fingers.</summary>
sealed class Surprised : SceneObject
{
    const float Peeps = 1.6f;

    readonly SceneObject hides = Look(peeps: false), peeping = Look(peeps: true);
    int things;

    /// <param name="paper">The card.</param>
    public Surprised(SceneObject paper, Place at, float scale) : base("Mother", at, scale)
    {
        Add([hides, peeping]);
        peeping.Active = false;
        Add(new EachFrame(() =>
        {
            // Wiping a thing away only lowers the number to compare with, so the next new one
            // brings a peep again.
            int now = paper.Children.Count(thing => thing.Active);
            if (now > things) Peep();
            things = now;
        }));
    }

    void Peep()
    {
        // A peep that still runs is ended first, so the new one lasts its full time.
        this.StopTweens();
        (hides.Active, peeping.Active) = (false, true);
        this.Later(Peeps, () => (hides.Active, peeping.Active) = (true, false));
    }

    static SceneObject Look(bool peeps) => new(peeps ? "Peeps" : "Hides")
    {
        new FigureView(AtHome.Mother with
        {
            Mood = Mood.Laugh, Stance = new Pose(new(-30, -118), peeps ? new(44, -103) : new(30, -118)),
            OnHead = pen =>
            {
                DrawHand(pen, -25, 0, 8);
                DrawHand(pen, peeps ? 38 : 25, peeps ? 16 : 0, peeps ? -34 : -8);
            },
        }),
    };

    static void DrawHand(Pen pen, float x, float y, float turn) => pen.At(x, y, 1, () => pen.Piece(() =>
    {
        // The fingers begin at -21, -10.5, 0 and 10.5 and are 11 wide, so neighbours overlap by a
        // half; the middle two reach 3 higher.
        for (int i = 0; i < 4; i++) pen.Fill(Shape.Box(i * 10.5f - 21, -24 + MathF.Abs(i - 1.5f) * 3, 11, 34, 5.5f), AtHome.Mother.Skin, 2);
        pen.Fill(Shape.Box(-20, 2, 40, 24, 11), AtHome.Mother.Skin, 2);
    }), turn);
}
