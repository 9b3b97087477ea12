namespace Kelmo.Games.Videira2;

/// <summary>Hands out tubes, and knows which one the turn button turns.</summary>
public sealed class V2_TubeManager(EventDispatcher events, Func<bool> isPlaying) : Component
{
    public static readonly SKColor Clay = Mix(Coral, Apricot, 0.35f);

    /// <summary>How the next tube comes out of the stock.</summary>
    public V2_Tube.Direction m_spawnDirection { get; private set; }

    public V2_Tube? m_selectedTube { get; private set; }

    /// <summary>The place under the tube that is in the child's hand.</summary>
    public DropPlace? Under { get; private set; }

    /// <summary>Where the tubes of the present board go.</summary>
    IReadOnlyList<SceneObject> places = [];

    /// <summary>As large as on the board.</summary>
    float size = 1;

    /// <summary>A tube of the stock: a finger carries it to its place, and from there to another one or back.</summary>
    public SceneObject Spawn(bool isStraight)
    {
        V2_Tube tube = V2_Tube.Of(isStraight, Clay);
        tube.SetRotation(m_spawnDirection);
        var turns = new Prop(Pictures.Turns, name: "Turns", active: false) { Order = 1 };
        var drag = new DragPiece
        {
            targets = places, canLeave = true, runs = isPlaying, reach = Things.PipeLength * size / 2, pickSound = null, takenSound = null,
            onPick = () => events.Emit(new OnClickTube(tube)),
            onTaken = () =>
            {
                events.Emit(new OnTubeAttached());
                events.Emit(new OnGridUpdate());
            },
        };
        return new SceneObject(isStraight ? "Straight tube" : "Curved tube", scale: size)
        {
            drag, tube, turns, tube.Pipe, new EachFrame(() => turns.Active = m_selectedTube == tube && drag.Place is not null && tube.Pipe.Water == 0),
        };
    }

    protected override void OnFrame() => Under = m_selectedTube is V2_Tube tube && tube.Alive() ? tube.Get<DragPiece>().Over : null;

    protected override void OnCreated()
    {
        events.Subscribe<OnBeginLevel>(begin =>
        {
            places = [.. begin.Grid.Slots.Where(slot => slot.Place is not null).Select(slot => slot.Object)];
            size = begin.Grid.Object.Scale.X;
        });
        events.Subscribe<OnClickTube>(click => m_selectedTube = click.Tube);
        events.Subscribe<OnRotateTube>(_ =>
        {
            m_spawnDirection = V2_Tube.Next(m_spawnDirection);
            if (m_selectedTube is not V2_Tube tube || !tube.Alive()) return;
            tube.Rotate();
            events.Emit(new OnGridUpdate());
        });
    }
}
