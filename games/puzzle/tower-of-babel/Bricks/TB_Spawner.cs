namespace Kelmo.Games.TorreDeBabel1;

/// <summary>Lets one piece after the other fall from the clouds and shows in a bubble which comes next.</summary>
public sealed class TB_Spawner : Component
{
    /// <summary>Rows over this object in which pieces begin.</summary>
    public const int Above = 2;

    static readonly Vector2 above = new(0, Above);

    public required Template[] groups;

    /// <summary>One for each piece, in the same order. They come and go by their tweens.</summary>
    public required List<SceneObject> bubbleSprites;

    /// <summary>Everything that falls and lies belongs to it.</summary>
    public required SceneObject tower;

    public bool canProduce;
    public int firstNumber, nextNumber;
    public TB_GameManager gameManager = null!;
    public TB_UIManager uiManager = null!;

    /// <summary>The first piece of a level.</summary>
    public void Activate()
    {
        if (!canProduce) return;
        firstNumber = Chance.Whole(0, groups.Length);
        nextNumber = Chance.Whole(0, groups.Length);
        groups[firstNumber].Copy(tower, Object.WorldPosition + above);
        bubbleSprites[nextNumber].Restart();
    }

    /// <summary>The piece before has come to rest: the next one, or the end of the level.</summary>
    public void spawnNext()
    {
        if (gameManager.linhasCount >= gameManager.linhasCountToGet)
        {
            canProduce = false;
            gameManager.currentLevel++;
            uiManager.SetUIForNextNivel();
            bubbleSprites[nextNumber].PlayBackwards();
            return;
        }
        BubbleSetUp();
        groups[nextNumber].Copy(tower, Object.WorldPosition + above);
        nextNumber = Chance.Whole(0, groups.Length);
    }

    public void BubbleSetUp()
    {
        bubbleSprites[nextNumber].PlayBackwards();
        ShowNextGroupInBubbleCaller();
    }

    public void ShowNextGroupInBubbleCaller() => Run(ShowNextGroupInBubble());

    protected override void OnCreated()
    {
        gameManager = Scenes.Find<TB_GameManager>()!;
        uiManager = Scenes.Find<TB_UIManager>()!;
    }

    IEnumerator<Wait> ShowNextGroupInBubble()
    {
        yield return Wait.Seconds(1);
        if (canProduce) bubbleSprites[nextNumber].Restart();          // else the level has ended meanwhile
    }
}
