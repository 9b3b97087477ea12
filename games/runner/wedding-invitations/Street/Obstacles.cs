namespace Kelmo.Games.Casamento1;

/// <summary>
/// Puts something onto the road every few houses, so that there is time for the windows in between. For a child who is led, the
/// very first lies behind a spring, which shows what to do.
/// </summary>
sealed class Obstacles(SceneObject road, int housesBetween, PBC1_GameManager game) : Component
{
    const int First = 5;
    const float SpringAhead = 175;

    readonly Template crates = Thing(Pictures.Crates), jars = Thing(Pictures.Jars), wheel = Thing([.. Pictures.Wheel], speed: -1.2f),
        spring = new(() => new Prop(Pictures.Spring, name: "Spring", layer: Street.Springs)
        {
            new BoxCollider(new Vector2(60, 30), new Vector2(0, 15)) { IsSolid = false },
        });

    int houses = housesBetween - First;
    bool hasTaught;

    public void Build(PBC1_Building house)
    {
        if (!game.Move.IsMade || ++houses < housesBetween) return;
        houses = 0;
        float x = house.Object.X + house.Width * 1.1f;
        if (!hasTaught && Led.Now) spring.Copy(road, new Vector2(x - SpringAhead, Street.Road));
        (hasTaught ? new[] { crates, jars, wheel }.GetRandomItem() : crates).Copy(road, new Vector2(x, Street.Road));
        hasTaught = true;
    }

    static Template Thing(Picture picture) => Thing([picture], 0);

    static Template Thing(List<Picture> frames, float speed) => new(() => new SceneObject("Obstacle")
    {
        new Image(frames[0]), new PBC1_Obstacle { m_sprites = frames, m_moveDirection = new Vector2(speed, 0) },
        new BoxCollider(new Vector2(56, 56), new Vector2(0, 34)) { IsSolid = false },
    });
}
