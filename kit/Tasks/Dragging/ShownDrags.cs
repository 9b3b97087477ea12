using Kelmo.Utils;

namespace Kelmo.Games.Generics;

/// <summary>What a helping hand drags: at first one thing to its place, then it only lifts things. Whoever has lost is shown each of them.</summary>
sealed class ShownDrags(IEnumerable<SceneObject> pieces, IEnumerable<SceneObject> places)
{
    /// <summary>On the screen, from where a thing lies.</summary>
    const float Lift = 72;

    /// <summary>The opened game whose example has been seen to its end. Who opens it again sees one again.</summary>
    static readonly PerRun<object?> taught = new((object?)null);

    (SceneObject Piece, SceneObject Place)? example;
    SceneObject? last;

    public required Func<SceneObject, SceneObject, bool> Fits { get; init; }

    public Picture? Carried { get; init; }

    public bool LiftsLaid { get; init; }

    /// <summary>One example isn't enough for who is led.</summary>
    public bool Leads { get; init; }

    static object Game => (object?)World.Current.Scenes.Game ?? World.Current;

    /// <summary>What places say by themselves.</summary>
    public static bool Belongs(SceneObject piece, SceneObject place)
    {
        if (place.Find<DropPlace>() is DropPlace drop) return !drop.IsFull && drop.Suits(piece);
        return place.Find<PuzzlePiecePlace>() is PuzzlePiecePlace own
            && !(own.IsJustOne && own.AlreadyHadAPieceDropped) && piece.Find<PuzzlePiece>()?.PieceID == own.PieceID;
    }

    public PointingHand? Next(SceneObject parent)
    {
        List<SceneObject> loose = [.. pieces.Where(IsLoose)];
        if (loose.Count == 0 && LiftsLaid) loose.AddRange(pieces.Where(it => it.IsActive && it.Find<DragPiece>() is { canLeave: true, canClick: true }));
        if (loose.Count == 0) return null;
        loose.Shuffle();                                              // in the order of the list the right ones often come first
        if (Led.Now && (Leads || Led.HasLost || taught.Value != Game) && Example(loose) is var (piece, place)) return Show(piece, place, parent);
        last = loose.Find(it => it != last) ?? loose[0];
        return Raise(last, parent);
    }

    /// <summary>
    /// A thing and where it belongs, for the hand to show: one and the same until it was seen whole, or has been brought there. Several would give
    /// the answers away.
    /// </summary>
    (SceneObject Piece, SceneObject Place)? Example(List<SceneObject> loose)
    {
        SceneObject[] free =
        [
            .. places.Where(place => place.IsActive && Camera.Area.Contains(Room.MiddleOf(place)))
                .OrderBy(place => Vector2.Distance(Room.MiddleOf(place), Camera.Position)),      // what travels stays in sight
        ];
        if (example is var (piece, place) && loose.Contains(piece) && free.Contains(place) && Fits(Thing(piece), place)) return example;
        foreach (SceneObject it in loose)
            if (Array.Find(free, place => Fits(Thing(it), place)) is SceneObject goal) return example = (it, goal);
        return example = null;
    }

    PointingHand Show(SceneObject piece, SceneObject place, SceneObject parent)
    {
        SceneObject thing = Thing(piece);
        Image? look = LookOf(thing);
        float size = thing.Find<DragPiece>()?.size ?? thing.Find<PuzzlePiece>()?.size ?? 1;
        Vector2 from = default;
        return new PointingHand(new Vector2[2])
        {
            Drags = true, IsSlow = true, Carried = LikenessOf(piece, parent), CarriedSize = Carried is null ? size : 1, OnShown = () => taught.Value = Game,
            Moving = () => [from = piece.Alive() ? parent.ToOwn(MiddleOf(piece)) : from, parent.ToOwn(Goal())],
        };

        // Its picture's middle, when the thing itself has come to rest there.
        Vector2 Goal()
        {
            bool restsThere = place.Find<DropPlace>() is { room: 1 } && thing == piece && piece.Alive();
            return restsThere && look is not null ? place.WorldPosition + (look.Middle - piece.WorldPosition) * size : Room.MiddleOf(place);
        }
    }

    /// <summary>The thing itself is seen to be lifted; out of a stock comes the likeness of one.</summary>
    PointingHand Raise(SceneObject piece, SceneObject parent)
    {
        bool isStock = Thing(piece) != piece;
        Vector2 lies = default;
        return new PointingHand(new Vector2[3])
        {
            Drags = true, Carried = isStock || Carried is not null ? LikenessOf(piece, parent) : null,
            Lifts = way => { if (!isStock && Carried is null && piece.Alive()) piece.Nudge = way * parent.WorldScale / (piece.Parent?.WorldScale ?? 1); },
            Moving = () =>
            {
                if (piece.Alive()) lies = MiddleOf(piece);
                Vector2 up = new Vector2(0, Lift) / Camera.Zoom;
                if (!Camera.Area.Contains(lies + up * 2)) up = -up;
                return [parent.ToOwn(lies), parent.ToOwn(lies + up), parent.ToOwn(lies)];
            },
        };
    }

    /// <summary>What the hand carries, while the piece itself stays for the child.</summary>
    Prop? LikenessOf(SceneObject piece, SceneObject parent)
    {
        if (Carried is not null) return new Prop(Carried, name: "Likeness");
        SceneObject thing = Thing(piece);
        if (LookOf(thing) is not { Picture: Picture picture } look) return null;
        float scale = thing == piece ? look.Object.WorldScale : look.Object.WorldScale / thing.Parent!.WorldScale;
        bool isMirrored = look.Object.WorldMatrix.GetDeterminant() < 0;
        return new Prop(picture, scale: scale / parent.WorldScale, flip: look.Flip != isMirrored, name: "Likeness");
    }

    /// <summary>Of a stock, one of the things in it.</summary>
    static SceneObject Thing(SceneObject piece) => piece.Find<PieceStock>()?.Sample ?? piece;

    static Vector2 MiddleOf(SceneObject piece) => Thing(piece) == piece && LookOf(piece) is Image look ? look.Middle : Room.MiddleOf(piece);

    /// <summary>On a card, what it shows.</summary>
    static Image? LookOf(SceneObject thing) =>
        thing.Tree().SelectMany(part => part.Components.OfType<Image>()).LastOrDefault(image => image.VisibleAlpha > 0 || !thing.IsActive);

    static bool IsLoose(SceneObject it) =>
        it.IsActive && it.Find<PieceStock>() is null or { IsEmpty: false } && it.Find<DragPiece>() is null or { Place: null, canClick: true };
}
