namespace Gridhold;

/// <summary>Bricks come and go.</summary>
public sealed partial class BattleGridControl
{
    /// <summary>Puts the record of a shop brick on the board; the new board brick glides in from where it was dropped.</summary>
    public void OnPlaceBrickToBoard(int originX, int originY, BattleBrickObjectUI brickObjectUI, Vector2 createdPos)
    {
        brickObjectUI.UpdateAxis(originX, originY);
        Place(brickObjectUI.args, createdPos);
    }

    /// <summary>Puts a brick on the board, its origin on the cell that its record names. Its cells must be free.</summary>
    public void Place(BattleBrickArgs args, Vector2 createdPos)
    {
        string key = Utility.GetXYStringFormat(args.x, args.y);
        listBrickArgs.Add(key, args);
        listBrickObject.Add(key, CreateBrick(args, createdPos));
        Cover(args);
        PlayBagSkillEffects(args);
    }

    /// <summary>Takes a brick off the board. Its record lives on in the hands of the caller.</summary>
    public void OnRemoveBrickFromBoard(BattleBrickObject brickObject)
    {
        BattleBrickArgs args = brickObject.args;
        args.isOffDeck = true;
        foreach ((int dx, int dy) in GearShapes.Cells(args.shape)) GetGridArgs(args.x + dx, args.y + dy)?.SetAvailable();
        string key = Utility.GetXYStringFormat(args.x, args.y);
        listBrickObject.Remove(key);
        listBrickArgs.Remove(key);
        brickObject.OnKill();
        OnRemoveGridMapping(args.x, args.y, args.shape);
    }

    public void OnAddGridMapping(int originX, int originY, GearShape gearShape)
    {
        foreach ((int dx, int dy) in GearShapes.Cells(gearShape)) gridBrickMappingDict.Add((originX + dx, originY + dy), (originX, originY));
    }

    public void OnRemoveGridMapping(int originX, int originY, GearShape gearShape)
    {
        foreach ((int dx, int dy) in GearShapes.Cells(gearShape)) gridBrickMappingDict.Remove((originX + dx, originY + dy));
    }

    public BattleBrickObject? GetMappingBrick(int x, int y) =>
        gridBrickMappingDict.TryGetValue((x, y), out (int x, int y) origin)
            ? listBrickObject.GetValueOrDefault(Utility.GetXYStringFormat(origin.x, origin.y))
            : null;

    public int GetAffectGearCount(DamageType damageType) =>
        listBrickArgs.Values.Count(brick => GearRows.Gear(brick.gearType, brick.gearName)?.damageType == damageType);

    public int GetAffectGearCount(string gearName) => listBrickArgs.Values.Count(brick => brick.gearName == gearName);

    private BattleBrickObject CreateBrick(BattleBrickArgs args, Vector2 createdPos)
    {
        BattleBrickObject brick = brickTemplate.Instantiate<BattleBrickObject>(objBrick);
        brick.Init(args);
        brick.OnMoveToTargetPos(createdPos);
        return brick;
    }

    private void Cover(BattleBrickArgs args)
    {
        foreach ((int dx, int dy) in GearShapes.Cells(args.shape))
        {
            if (GetGridArgs(args.x + dx, args.y + dy) is { } cell) cell.available = false;
        }
        OnAddGridMapping(args.x, args.y, args.shape);
    }

    /// <summary>Shows whom a brick's bonus reaches: the first bonus that goes all around, else the last one.</summary>
    private void PlayBagSkillEffects(BattleBrickArgs args)
    {
        if (!BattleData.dictGearSkill.TryGetValue(args.gearName, out List<string>? skills)) return;
        BagSkillArgs? shown = null;
        foreach (string skillName in skills)
        {
            if (GearRows.Skill(skillName) is not { bagSkillName.Length: > 0 } skill) continue;
            shown = GearRows.BagSkill(skill.bagSkillName) ?? shown;
            if (shown is { skillEffectType: BagSkillEffectType.EightDirection }) break;
        }
        if (shown is null) return;
        foreach (Vector2 direction in Utility.GetDirectionListByBagSkillEffectType(shown.skillEffectType))
        {
            (int x, int y) = (args.x + (int)direction.X, args.y + (int)direction.Y);
            if (GetMappingBrick(x, y) is { } brick) VFXControl.Instance.OnCreateVFX(brick.Object.Position, shown.vfxBagSkill);
            if (GetGridArgs(x, y) is { isExtendable: false }) VFXControl.Instance.OnCreateVFX(GetWorldPosFromAxis(x, y), shown.vfxGrid);
        }
    }
}
