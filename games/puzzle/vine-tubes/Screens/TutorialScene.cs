/*
 * Shows tutorial pages in a scene of their own and then hands control back to the caller. Show
 * keeps the level and a callback in per-run statics and adds the scene; Build picks the pages for
 * that level and gives them to a new turner, which removes the scene and runs the callback after
 * the last one.
 */
namespace Kelmo.Games.Videira2;

/// <summary>Pages over the earth: what is new in the scene that begins.</summary>
public sealed class V2_TutorialManager : PageTurner
{
    static readonly PerRun<int> currentLevel = new();
    static readonly PerRun<Action?> onClose = new();

    public static int s_currentLevel => currentLevel.Value;

    public static void Show(int level, Action then)
    {
        (currentLevel.Value, onClose.Value) = (level, then);
        // Comes last, because Build takes no level and reads the one stored above.
        Scenes.Add("Tutorial");
    }

    protected override void OnLastPanelDone()
    {
        // The scene is removed before the callback runs, so that what the caller starts comes
        // after the pages.
        Scenes.Remove("Tutorial");
        onClose.Value?.Invoke();
    }
}

static class TutorialScene
{
    const Sides Across = Sides.Left | Sides.Right;

    public static void Build(Scene scene)
    {
        int level = V2_TutorialManager.s_currentLevel;
        var turner = new V2_TutorialManager();
        // The turner is made before the pages, because each page takes it in its constructor.
        turner.m_panels = level == 0 ? [Page("lay", Lay()), Page("turn", Turn())] : [Page("all", All())];
        scene.Add(new Canvas($"Tutorial {level}") { Ui.Dimmed(), turner, turner.m_panels });

        TutorialPage Page(string term, SceneObject[] pictures) => new(turner, Texts.Get(term), TutorialPage.Window([new Prop(Pictures.Soil), .. pictures]));
    }

    /// <summary>A tube goes into the gap, and all grapes behind it drink.</summary>
    static SceneObject[] Lay()
    {
        return [.. Bunches(Pictures.DryGrapes), new MissingPipe(V2_TubeManager.Clay, Pictures.Slot, [Across, Across, Across, Across], [.. Bunches(Pictures.Grapes)])];

        // x is 0, Step and 2 * Step, so the ripe bunches handed to MissingPipe have the same
        // places as the dry ones.
        static IEnumerable<SceneObject> Bunches(Picture grapes) => new[] { 0, 1, 2 }.Select(i => new Prop(grapes, at: (i * MissingPipe.Step, MissingPipe.Row - 84)));
    }

    /// <summary>The button turns the chosen tube, and those on the shelf with it.</summary>
    static SceneObject[] Turn()
    {
        const float Large = 1.15f;
        Pipe chosen = new(Sides.Left | Sides.Down, V2_TubeManager.Clay, at: (50, 0), scale: Large), shelf = new(Sides.Left | Sides.Down, V2_TubeManager.Clay, at: (270, 0), scale: Large);
        var hand = new PointingHand(new Vector2(-220, -20));
        bool wasDown = false;
        return
        [
            new Prop(RoundButton.Look(Icon.Turn, Apricot), at: (-220, 0), scale: 1.5f),
            new Prop(Pictures.Slot, at: (50, 0), scale: Large), new Prop(Pictures.Rim, at: (50, 0), scale: Large), chosen,
            new Prop(Pictures.Crate, at: (270, -4), scale: Large * 1.1f), shelf,
            new SceneObject("Hand") { hand },
            new SceneObject("Turns") { new EachFrame(TurnBoth) },
        ];

        void TurnBoth()
        {
            // Checked each frame, but turns only when the hand goes down: if it is held for 20
            // frames, wasDown blocks the last 19.
            if (hand.IsDown && !wasDown)
            {
                chosen.Turn();
                shelf.Turn();
            }
            wasDown = hand.IsDown;
        }
    }

    /// <summary>The short way leaves the grapes thirsty; the one that goes past them is right.</summary>
    static SceneObject[] All() =>
    [
        new Prop(Pictures.Between),
        Way(-196, Pictures.DryGrapes, Ui.Wrong, markedAt: 1, [Across, Across, Across], []),
        Way(196, Pictures.Grapes, Ui.Right, markedAt: 0, [Sides.Left | Sides.Down, Sides.None, Sides.Right | Sides.Down], [Sides.Up | Sides.Right, Across, Sides.Up | Sides.Left]),
    ];

    /// <param name="markedAt">Where the mark has room: so many steps from the upper middle to the right, and down.</param>
    static SceneObject Way(float x, Picture grapes, Picture mark, int markedAt, params Sides[][] rows)
    {
        const float Length = Things.PipeLength;
        var board = new SceneObject("Way", at: (x, 0), scale: 0.74f);
        // Columns 0, 1, 2 lie at x = -Length, 0, Length; rows 0 and 1 at y = Length / 2 and
        // -Length / 2. Sides.None skips a cell but keeps its column.
        for (int row = 0; row < rows.Length; row++)
            for (int i = 0; i < rows[row].Length; i++)
                if (rows[row][i] != Sides.None) board.Add(new Pipe(rows[row][i], V2_TubeManager.Clay, at: ((i - 1) * Length, (0.5f - row) * Length)) { Water = 1 });
        // The middle of the lower row, where only the long way has a tube.
        board.Add(new Prop(grapes, at: (0, -Length / 2), scale: 1.2f));
        // 1 gives the lower right, (Length, -Length / 2), and 0 the upper middle, (0, Length / 2):
        // cells without a tube in their picture.
        board.Add(new Prop(mark, at: (markedAt * Length, (0.5f - markedAt) * Length), scale: 1.9f));
        return board;
    }
}
