/*
 * Decides when something is sent and what happens to it then: the base gets the conditions and
 * PutIntoLane as delegates, and PutIntoLane draws a lane, puts the thing on the layer of that lane
 * and gives a dangerous one a shadow, which Follows keeps beneath it.
 */
namespace Kelmo.Games.JesusAcalmaTempestade;

/// <summary>Sends something along one of the lanes every few seconds, until shortly before the end.</summary>
public sealed class JAT1_SpawnerController : Oncoming
{
    const float LastSeconds = 10;

    public JAT1_SpawnerController()
    {
        (From, To) = (3, 4);
        HasMoved = () => JAT1_HudController.Found?.Move.IsMade == true;
        // Without a HUD the time is null, and null is not less than 10, so this is true; HasMoved
        // is false then.
        Runs = () => JAT1_HudController.Found?.GetTime() is not < LastSeconds;
        Came = PutIntoLane;
    }

    public required Template[] m_spawnObjects { init => Things = value; }

    public required Water Sea { get; init; }

    sealed class Follows(SceneObject it) : Component
    {
        protected override void OnAfterFrame()
        {
            if (it.Alive()) Object.X = it.X;
            else Object.Destroy();
        }
    }

    void PutIntoLane(SceneObject it)
    {
        // A draw of 0.8 gives the far lane, 0.1 the near one, 0.5 the middle.
        var (lane, offset) = Chance.Between(0, 1) switch { > 0.7f => (2, 60), < 0.3f => (0, -150), _ => (1, 10) };
        it.WorldPosition += new Vector2(0, offset);
        it.Scale = new Vector2(0.9f, 1);
        it.Get<JAT1_ObstacleScript>().SetLaneIndex(lane);
        Sea.Put(it, Lanes.Layer(lane), Pictures.ObstacleWidth);
        it.Index = 0;                                                 // the boat stands in front of it
        if (it.Child("Obstacle") is null) return;
        SceneObject shadow = new Prop(Pictures.Shadow, name: "Shadow") { new Follows(it) };
        Sea.Put(shadow, Lanes.Layer(lane) + 1, width: 0);             // on the water of its lane
        shadow.Index = 0;
        // Water starts with the farthest: lane 0 needs Water[2].
        shadow.Position = new Vector2(it.Position.X, Lanes.Water[2 - lane] - 12);
    }
}
