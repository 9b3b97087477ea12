/*
 * Builds two sailors beneath a plank and lets their legs follow its movement. WithPlank hands the
 * same views to the scene objects and to Pace, which compares its own world position from frame to
 * frame. The returned objects must therefore hang under whatever moves.
 */
namespace Kelmo.Games.NaufragioDePaulo1;

/// <summary>Two sailors with a plank on their heads. They run as soon as it moves.</summary>
static class Sailors
{
    public const float Width = 300, Thick = 32;

    /// <summary>From the plank down to their feet.</summary>
    const float Below = 208, Size = 0.92f, Apart = 92;

    static readonly Gesture bears = Gesture.Walk with
    {
        PoseAt = (t, _) => Pose.Walk(t) with { Left = new(-46, -142), Right = new(50, -142), Lean = 0 },
        EmptyHands = true,
    };

    static readonly Figure[] crew =
    [
        Cast.Sailor with { Cloth = Milk, Trim = Coral },
        Cast.Sailor with { Skin = Honey, Cloth = Coral, Trim = Sun, HeadCloth = Sun, Beard = Beard.Short },
    ];

    public static SceneObject[] WithPlank()
    {
        FigureView[] views = [.. crew.Select(sailor => new FigureView(sailor, bears))];
        // i * 2 - 1 gives -1 and 1, so they stand at -92 and 92.
        return
        [
            .. views.Select((view, i) => new SceneObject("Sailor", at: ((i * 2 - 1) * Apart, -Below), scale: Size) { view }),
            new Prop(Pictures.Plank), new SceneObject("Pace") { new Pace(views) },
        ];
    }

    /// <summary>Legs that go as quickly as the plank.</summary>
    sealed class Pace(FigureView[] views) : Component
    {
        float last, still = 1;

        protected override void OnCreated() => last = Object.WorldPosition.X;

        protected override void OnFrame()
        {
            float way = Object.WorldPosition.X - last;
            last += way;
            // Begins at 1, so they stand at first. The legs stop only after more than 0.05 seconds
            // of rest, so a single short frame without movement doesn't interrupt the run.
            still = way == 0 ? still + Time.Delta : 0;
            foreach (FigureView view in views)
            {
                view.Haste = still > 0.05f ? 0 : 2.2f;
                if (way != 0) view.FacesLeft = way < 0;
            }
        }
    }
}
