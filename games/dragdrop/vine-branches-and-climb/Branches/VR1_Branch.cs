namespace Kelmo.Games.Videira1.Game1;

/// <summary>A loose branch. Put back, it turns green up to its tip; when time is up it withers and falls.</summary>
sealed class VR1_Branch(EventDispatcher events, VR1_Vine vine, int id, SceneObject slot) : Component
{
    const float HomeSeconds = 0.5f, FallSeconds = 2, GreenSeconds = 0.9f;

    readonly Image look = new(Pictures.Branch(id, Health.Loose)) { Touchable = true }, green = new(Pictures.Branch(id, Health.Green)) { Fill = 0 };
    readonly SceneObject withered = new Prop(Pictures.Branch(id, Health.Withered), name: "Withered", active: false);

    bool isWithered;
    DragPiece piece = null!;

    public int Id => id;

    /// <summary>Where it belongs.</summary>
    public SceneObject Slot => slot;

    public bool IsSolved { get; private set; }

    /// <summary>Hidden until its vine is reached. All its looks are there already, so that they are painted in time.</summary>
    public SceneObject At(Vector2 place, float scale) => new("Branch", place, scale, active: false)
    {
        this, look, new SceneObject("Green", active: false) { green }, withered,
    };

    /// <summary>Whoever still holds it has lost it: it goes home first, and isn't judged.</summary>
    public void Decay()
    {
        isWithered = true;
        if (piece.IsHeld) piece.GoHome();                              // at once: the finger may be lifted before the next frame
        look.Enabled = false;
        withered.Active = true;
        Object.Later(HomeSeconds + 0.1f, () => Object.MoveTo(piece.Home - new Vector2(0, 20), FallSeconds, Ease.InQuad).Then(() => Object.Active = false));
    }

    protected override void OnCreated()
    {
        Vector2 first = Object.Position;
        Object.Add(piece = new DragPiece
        {
            targets = vine.Slots, missed = LetGo.Stays, reach = 0.75f, homeSeconds = HomeSeconds, takenSound = null, refusedSound = null,
            onTaken = Attach, onRefused = () => events.Emit(new OnWrongVine()),
            runs = () => vine.IsPlaying && !isWithered,
        });
        piece.onPick = () => piece.Home = first;                       // wherever it was laid down meanwhile
    }

    void Attach()
    {
        IsSolved = green.Object.Active = true;
        look.Touchable = false;
        slot.Alpha = 0;
        Object.Animate(GreenSeconds, part => green.Fill = part).Then(() => look.Enabled = false);
        events.Emit(new OnCorrectVine());
    }
}
