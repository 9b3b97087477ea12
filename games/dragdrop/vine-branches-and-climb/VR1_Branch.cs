namespace Kelmo.Games.Videira1;

/// <summary>A loose branch. Put back, it turns green up to its tip; when time is up it withers and falls.</summary>
public sealed class VR1_Branch(VR1_VineManager game, int id, SceneObject slot) : Component
{
    const float HomeSeconds = 0.5f, FallSeconds = 2, GreenSeconds = 0.9f;

    readonly Image look = new(Pictures.Branch(id, Health.Loose)) { Touchable = true };
    readonly Image green = new(Pictures.Branch(id, Health.Green)) { Fill = 0 };

    bool isWithered;

    public DragPiece Piece { get; private set; } = null!;

    public int Id => id;

    public SceneObject Slot => slot;

    public bool IsSolved { get; private set; }

    /// <summary>Whoever still holds it has lost it: it goes home first, and isn't judged.</summary>
    public void Decay()
    {
        isWithered = true;
        look.Picture = Pictures.Branch(id, Health.Withered);
        Object.Later(HomeSeconds + 0.1f, () => Object.MoveTo(Piece.Home - new Vector2(0, 20), FallSeconds, Ease.InQuad).Then(() => Object.Active = false));
    }

    protected override void OnCreated()
    {
        Vector2 first = Object.Position;
        Object.Add(look);
        Object.Add(new SceneObject("Green") { green });
        Object.Add(Piece = new DragPiece
        {
            targets = game.SlotsBeside(slot), missed = LetGo.Stays, reach = 0.75f, homeSeconds = HomeSeconds, onTaken = Attach, onRefused = game.CountWrong,
            runs = () => game.IsPlaying && !isWithered,
        });
        Piece.onPick = () => Piece.Home = first;                       // wherever it was laid down meanwhile
    }

    void Attach()
    {
        IsSolved = true;
        slot.Find<Image>()!.Object.Alpha = 0;
        Object.Animate(GreenSeconds, part => green.Fill = part).Then(() => look.Touchable = false);
        game.CheckVine();
    }
}
