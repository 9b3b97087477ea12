namespace Kelmo.Games.JesusAndaSobreAsAguas2;

/// <summary>The sea under the torn clouds, as all screens of the game show it. What floats is put between the layers of its water.</summary>
sealed class Seascape
{
    /// <summary>From the middle of the screen upwards.</summary>
    const float Horizon = -40;

    /// <summary>The sky counts ten units from the lower to the upper edge.</summary>
    const float Unit = 72;

    /// <summary>Where the way of moonlight lies on each layer of the water, the farthest first: it leads to Jesus.</summary>
    static readonly float[] way = [262, 248, 206, 122, 14];

    readonly Picture land;
    readonly JAA2_GenerateOceanController ocean;

    /// <param name="height">Of the waves, from 0 to 1.</param>
    /// <param name="hasMoon">Else the moon goes to and fro in the game.</param>
    public Seascape(float height, bool isStormy = true, bool hasMoon = true)
    {
        land = hasMoon ? Pictures.Sea : Pictures.SeaOfPlay;
        ocean = new JAA2_GenerateOceanController { m_scale = height };
        Water = new Water(() => ocean.Height, Horizon, land, Daylight.Noon);
        for (int layer = 0; hasMoon && layer < way.Length; layer++)
            Water.Carry(new Prop(Pictures.Moonlight[layer], name: "Moonlight"), way[layer], layer, draught: 0, width: 0);
        Sky = new SceneObject("Sky", scale: Unit)
        {
            Cloud(StormClouds.Dark, -7.4f, 3.2f), Cloud(StormClouds.Near, -2.6f, 4.5f), Cloud(StormClouds.Near, 8.4f, 4.4f),
        };
        if (!isStormy) return;
        Sky.Add(new SceneObject("Lightning", scale: 1 / Unit)
        {
            new JAA2_ThunderController(), new Image(Pictures.Bolt), new AudioSource { Clip = Sounds.Effect("thunder"), Loop = false, Volume = 0.5f },
        });
    }

    public Water Water { get; }

    public SceneObject Sky { get; }

    /// <summary>From the back to the front.</summary>
    public SceneObject[] All =>
    [
        new Prop(land) { new Parallax(1) }, Sky, new SceneObject("Ocean") { ocean }, Water,
        new Prop(Pictures.Moonlight[^1], at: (-96, -338), scale: 1.25f, name: "Moonlight") { Active = land == Pictures.Sea },
    ];

    static Prop Cloud(Picture picture, float x, float y) => new(Ui.Hazy(picture, Mix(Lilac, Denim, 0.3f), 0.55f), at: (x, y), scale: 1 / Unit)
    {
        new JAA2_CloudsController(),
    };
}
