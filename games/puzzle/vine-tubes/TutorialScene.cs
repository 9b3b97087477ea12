/*
 * Explains what a level brings before it is played. Show puts the level and the caller's callback
 * into per-run statics and opens the tutorial scene, Build turns the level into pages of small
 * pictures, and the turner closes the scene and calls back. The statics link these steps, since
 * the turner is only made inside Build, after Show has run.
 */
namespace Kelmo.Games.Videira2;

/// <summary>Pages over the earth: what is new in the scene that begins.</summary>
public sealed class V2_TutorialManager : PageTurner
{
    static readonly PerRun<int> currentLevel = new();
    static readonly PerRun<Action?> onClose = new();

    public static int s_currentLevel => currentLevel.Value;

    /// <summary>
    /// The callback is kept until the last page is done; another call before that replaces both
    /// values.
    /// </summary>
    public static void Show(int level, Action then)
    {
        (currentLevel.Value, onClose.Value) = (level, then);
        Scenes.Add("Tutorial");
    }

    protected override void OnLastPanelDone()
    {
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
        // Level 0 gets two pages, any other level one.
        turner.m_panels = level == 0 ? [Page("lay", Lay()), Page("turn", Turn())] : [Page("all", All())];
        scene.Add(new Canvas($"Tutorial {level}") { Ui.Dimmed(), turner, turner.m_panels });

        TutorialPage Page(string term, SceneObject[] pictures) => new(turner, Texts.Get(term), TutorialPage.Window([new Prop(Pictures.Soil), .. pictures]));
    }

    /// <summary>A tube goes into the gap, and the grapes behind it drink.</summary>
    static SceneObject[] Lay()
    {
        // Step is the length of a scaled tube, so the first tube, the slot and the last tube join
        // without a gap. Only the first tube has water; the straight one is carried from y = -68
        // up to the slot at y = 58.
        const float Cell = 0.76f, Step = Things.PipeLength * Cell, Left = -310, Row = 58;
        return
        [
            Tube(Left, 1), new Prop(Pictures.Slot, at: (Left + Step, Row), scale: Cell), Tube(Left + 2 * Step, 0), new Prop(Pictures.DryGrapes, at: (Left + 2 * Step, Row), scale: Cell),
            TutorialPage.LeadsTo((96, 0)), new Prop(Pictures.Grapes, at: (260, 0), scale: 1.9f),
            TutorialPage.Carry(new Prop(Pictures.Straight, at: (Left + Step, -68), scale: Cell), new(Left + Step, Row)),
        ];

        static Pipe Tube(float x, float water) => new(Across, V2_TubeManager.Clay, at: (x, Row), scale: Cell) { Water = water };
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
            // wasDown holds the state of the frame before, so a press that lasts many frames gives
            // one turn, not one per frame. Both tubes start with the same open sides and so stay
            // alike.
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
        Way(-190, Ui.Wrong, Pictures.DryGrapes, [Across, Across, Across, Across]),
        Way(190, Ui.Right, Pictures.Grapes, [Across, Sides.Left | Sides.Down, Sides.Right | Sides.Down, Across], [Sides.None, Sides.Up | Sides.Right, Sides.Up | Sides.Left]),
    ];

    static SceneObject Way(float x, Picture mark, Picture grapes, params Sides[][] rows)
    {
        const float Length = Things.PipeLength;
        var board = new SceneObject("Way", at: (x, 0), scale: 0.54f);
        // i - 1.5 centres four columns: 0 to 3 lie at -1.5, -0.5, 0.5 and 1.5 lengths. A row may
        // be shorter, and Sides.None holds its column free, so that the bend after it lands under
        // the bend above.
        for (int row = 0; row < rows.Length; row++)
            for (int i = 0; i < rows[row].Length; i++)
                if (rows[row][i] != Sides.None) board.Add(new Pipe(rows[row][i], V2_TubeManager.Clay, at: ((i - 1.5f) * Length, (0.5f - row) * Length)) { Water = 1 });
        // Both bunches lie in the lower row, under the two middle columns: the long way dips
        // through these cells, the short one stays above.
        foreach (float column in new[] { -0.5f, 0.5f }) board.Add(new Prop(grapes, at: (column * Length, -Length / 2), scale: 1.2f));
        // Just under the last upper tube, where both ways leave the cell empty.
        board.Add(new Prop(mark, at: (1.5f * Length, -0.6f * Length), scale: 1.7f));
        return board;
    }
}
