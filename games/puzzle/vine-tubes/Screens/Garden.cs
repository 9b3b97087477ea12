/*
 * Shows how the board stands through the figures around it. When the board is complete, the event
 * swaps the dry mole for the washed one and the friends cheer. OnFrame notices when another board
 * becomes current, makes the mole dry again and moves the tub below that board's outlet. Leaves,
 * further down, turns the trellis green in the same spirit, but asks about water by itself in each
 * frame.
 */
namespace Kelmo.Games.Videira2;

/// <summary>Everything around the board: above it the basin, below it the mole in its dry tub, and friends who wait with it.</summary>
sealed class Garden : Component
{
    const float TubSize = 1.6f, Ground = -462, Aside = 262, Moves = 0.7f;

    readonly V2_GridManager grids;
    readonly Person kiro = new(Cast.Kiro, at: (Aside, Ground), scale: 0.96f, also: [Gesture.Cheer]);
    readonly SceneObject lamb = new("Lamb", at: (-Aside, Ground), scale: 0.9f) { new AnimalView(Animals.Lamb) };
    /// <summary>
    /// This and washed are both in the tub from the start; Wash shows one and hides the other.
    /// </summary>
    readonly SceneObject waiting = new("Waiting") { Moles.InTub() };
    readonly SceneObject washed = new("Washed", active: false)
    {
        Moles.InTub(isWet: true), Moles.Bubbles(new Vector2(90, 0), (0, 60)),
        new SceneObject("Shower", at: (0, 118))
        {
            new Particles(Bursts.Drop) { Rate = 32, Room = new(30, 0), Speed = 170, Spread = 170, Gravity = new(0, -520), Seconds = 0.6f },
        },
    };
    readonly SceneObject tub;

    /// <summary>
    /// The board for which the tub was last moved; null until the first one is current.
    /// </summary>
    V2_LevelGrid? shown;

    /// <summary>
    /// The boards must already be in the manager, since the first one's outlet decides where the
    /// tub starts.
    /// </summary>
    public Garden(EventDispatcher events, V2_GridManager grids)
    {
        this.grids = grids;
        tub = new SceneObject("Tub", at: (OutletOf(grids.m_levels[0]), Ground), scale: TubSize) { waiting, washed };
        events.Subscribe<OnGridComplete>(_ =>
        {
            Wash(true);
            kiro.View.Do(Gesture.Cheer);
            lamb.Hop(30, 0.4f).Again();
        });
    }

    public SceneObject[] Friends => [lamb, kiro, tub];

    public static SceneObject Basin() => new("Basin", at: (0, Top))
    {
        new Prop(Pictures.Basin),
        new SceneObject("Fish", at: (90, 76), scale: 0.8f) { new AnimalView(Animals.BlueFish), new Swing { Horizontal = 150, Vertical = 8, Frequency = 0.4f } },
        new SceneObject("Bird", at: (40, 174), scale: 0.9f) { new AnimalView(Animals.Sparrow) },
    };

    /// <summary>The upper edge of every board, where the basin ends.</summary>
    public const float Top = 345;

    /// <summary>The tub always stands under the last tube.</summary>
    protected override void OnFrame()
    {
        // Goes on only in the frame in which the board changes; otherwise the moves would start
        // anew each time.
        if (grids.m_currentLevel is not V2_LevelGrid grid || grid == shown) return;
        shown = grid;
        Wash(false);
        kiro.View.Do(Gesture.Idle);
        float x = OutletOf(grid);
        tub.MoveTo(new Vector2(x, Ground), Moves);
        // With the tub left of -131 the lamb steps to its right, so that they don't overlap: for x
        // = -200 it goes to about 10. Otherwise it stands at -262.
        lamb.MoveTo(new Vector2(x < -Aside / 2 ? x + Aside * 0.8f : -Aside, Ground), Moves);
    }

    void Wash(bool isWet) => (waiting.Active, washed.Active) = (!isWet, isWet);

    /// <summary>
    /// Takes the world's position, as the slot's own is scaled with its board. Single throws unless
    /// exactly one slot is final.
    /// </summary>
    static float OutletOf(V2_LevelGrid grid) => grid.Slots.Single(slot => slot.IsFinal).Object.WorldPosition.X;
}

/// <summary>Leaves on the trellis: brown, and green as soon as water runs beside them.</summary>
sealed class Leaves : SceneObject
{
    const float Seconds = 0.5f;

    public Leaves(int number, bool isBush, Vector2 at, Func<bool> isWet) : base("Leaves", at)
    {
        (Picture dry, Picture green) = Pictures.Leaves(number, isBush);
        // Lies over the dry leaves, unseen at first; fading it in and out is the whole change of
        // colour.
        var fresh = new Prop(green) { Alpha = 0 };
        Add([new Prop(dry), fresh]);
        bool wasWet = false;
        Add(new EachFrame(() =>
        {
            // Acts only when the answer changes, so a fade isn't begun again in each frame. Leaves
            // that have water from the start turn green in the first frame.
            if (isWet() == wasWet) return;
            wasWet = !wasWet;
            fresh.FadeTo(wasWet ? 1 : 0, Seconds);
            if (wasWet) fresh.PunchScale(new Vector2(0.12f), Seconds);
        }));
    }
}
