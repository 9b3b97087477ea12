namespace Kelmo.Games.DoisFundamentos;

/// <summary>Where a house is built: the twelve places, and the builder beside them.</summary>
sealed class Site : SceneObject
{
    static readonly Template dust = Bursts.Stars();

    readonly Person builder;

    public Site(Figure who, float x) : base("Site", active: false)
    {
        Places = [.. HousePart.All.Select((part, i) => new SceneObject($"Place {part.Number}", at: (x + part.X, Bay.Ground + part.Y))
        {
            new Image(House.Holes[i]), new DF1_ParentInfo(part.Number), new DropPlace(piece => piece.Find<DF1_Piece>()?.value == part.Number) { onTaken = Fill },
        })];
        Add(Places);
        Add(builder = new Person(who, at: (x < 0 ? -30 : 30, Bay.Ground - 14), scale: 0.95f, also: [Gesture.Strike], facesLeft: x < 0));
    }

    public IReadOnlyList<SceneObject> Places { get; }

    /// <summary>The builder knocks a part in.</summary>
    public void Knock() => builder.View.Do(Gesture.Strike);

    static void Fill(DragPiece piece)
    {
        SceneObject place = piece.Place!.Object;
        place.Get<Image>().Picture = null;
        dust.Copy(at: place.WorldPosition);
    }
}
