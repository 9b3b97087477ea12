/*
 * Builds the tutorial page and plays its demonstration. Build lays out a board of two by two, the
 * goal, a lantern and a guided hand, which is given Show as its script. Show resets the board,
 * drags three panels one after the other into the gap and then reveals the missing panel with the
 * tick. The lantern reads Left, which runs from the moment that Show noted in began.
 */
namespace Kelmo.Games.CaminhoVerdadeVida1;

/// <summary>A hand pushes three panels to where one is missing, and a lamb looks out of them. Meanwhile a candle burns down.</summary>
public sealed class CVV1_TutorialManager : Component
{
    const float Side = 236, Pushing = 0.55f, Admired = 1.6f, Burning = 7;

    /// <summary>The last of the four is missing.</summary>
    const int Missing = 2;

    static readonly Picture lamb = Pen.Draw(pen =>
    {
        pen.Mark(Shape.Box(-Side / 2, -Side / 2, Side, Side, 0), Mix(Sky, Milk, 0.4f));
        pen.At(0, 8, 1.9f, () => Animals.Lamb.DrawHead(pen));
    }, SkiaSharp.SKRect.Create(-Side / 2, -Side / 2, Side, Side));

    readonly TileBoard board = new(lamb, 2, 2, at: (-236, 0), rim: 3);
    readonly SceneObject gap = new("Gap"), right = new Prop(Ui.Right, at: (-110, 84), scale: 1.4f, name: "Right", active: false) { new PopIn() };

    double began;

    Tile firstBoxToMove => board.Tiles[3];

    Tile secondBoxToMove => board.Tiles[1];

    Tile thirdBoxToMove => board.Tiles[0];

    public static void Build(Scene scene)
    {
        Solver.Of3.Prepare();
        var tutorial = new CVV1_TutorialManager();
        tutorial.board.Add(tutorial.gap);
        tutorial.board.Tiles[Missing].Object.Active = false;
        scene.Add(Door.Build(Stage.All[0].Gap, out _), new Canvas
        {
            tutorial,
            new TutorialPage(Texts.Get("push"), () => Scenes.Load(Stage.SceneOf(0)), say: null, TutorialPage.Window(
                new Prop(Pictures.Planks, at: (-66, 0)), new Prop(Pictures.Daylight, at: (-236, 0)), tutorial.board,
                new Prop(Ui.Framed(tutorial.board.Whole, 170, 170), at: (98, 0), name: "Goal"), TutorialPage.LeadsTo((-62, 0)), tutorial.right,
                new Lantern(() => tutorial.Left, at: new(286, -120), scale: 0.49f), new GuidedHand(tutorial.Show))),
        });
    }

    /// <summary>
    /// Half the candle is left after 3.5 seconds. From about 6.2 seconds on it stays at 0.12, so
    /// the lantern keeps its flame and doesn't smoke here.
    /// </summary>
    float Left => MathF.Max(0.12f, 1 - (float)(Time.RealNow - began) / Burning);

    IEnumerator<Wait> Show(GuidedHand hand)
    {
        // A finished round leaves the tick and the missing panel visible, so all of this is put
        // back before the next.
        began = Time.RealNow;
        right.Active = false;
        board.Tiles[Missing].Object.Active = false;
        // Listed by cell: panels 1 and 3 above, 0 and the missing one below. Panel 3 goes down, 1
        // to the right and 0 up; then each lies in its own cell, and the gap has come to cell 2.
        board.Lay([1, 3, 0, Missing]);
        yield return Wait.RealSeconds(0.4f);
        foreach (Tile panel in new[] { firstBoxToMove, secondBoxToMove, thirdBoxToMove })             // down, to the right, up
        {
            // The hand needs an object as its target. Each exchange moves the missing panel's
            // cell, so the target is set anew before every drag.
            gap.Position = board.PlaceOf(board.Tiles[Missing].Cell);
            yield return hand.Drag(panel.Object, gap, Pushing);
            board.Exchange(panel, board.Tiles[Missing]);
        }
        board.Tiles[Missing].Object.Active = right.Active = true;
        yield return Wait.RealSeconds(Admired);
    }
}
