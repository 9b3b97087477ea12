namespace Kelmo.Games.DoisFundamentos;

/// <summary>Where a house is built: the twelve places, and the builder beside them.</summary>
sealed class Site : SceneObject
{
    static readonly Template dust = Bursts.Stars();

    /// <summary>So much larger than in the storm, and where its doorstep is.</summary>
    public const float Large = 1.14f, Middle = -92, Ground = -240;

    readonly Person builder;

    public Site(Figure who) : base("Site", active: false)
    {
        Places = [.. HousePart.All.Select((part, i) => new SceneObject($"Place {part.Number}", at: (Middle + part.X * Large, Ground + part.Y * Large), Large)
        {
            new Image(House.Holes[i]), new DF1_ParentInfo(part.Number),
            new DropPlace(piece => piece.Find<DF1_Piece>()?.value == part.Number) { onTaken = Fill },
        })];
        Add(Places);
        Add(builder = new Person(who, at: (-515, Ground - 34), scale: 1.5f, also: [Gesture.Strike], facesLeft: false));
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
